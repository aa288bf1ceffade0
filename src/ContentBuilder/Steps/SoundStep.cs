using ContentBuilder.Sounds;
using ContentBuilder.Sounds.Music;
using ContentBuilder.Sounds.Script;
using QvEngine.Audio;

namespace ContentBuilder.Steps;

/// <summary>Plays the music and the sounds into files, and lists the paths by which the game asks for them.</summary>
internal sealed class SoundStep : IStep
{
    private static readonly string[] Players = ["ContentBuilder/Sounds"];

    public IEnumerable<Job> Plan(ContentFolder content)
    {
        var book = new SoundBook(content.Files("Sounds", "*.txt"));
        var paths = new OrderedDictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        var jobs = new List<Job>();
        foreach (var music in book.All("music").Where(static music => music.LinesOf("as").Any()))
            Add(music, $"sound/music/{music.Name}.wav", MusicPaths(music), () => new Piece(music, book).Record());
        foreach (var sound in book.All("sound"))
            Add(sound, $"sound/{sound.Name}.wav", SoundPaths(sound), () => Effect.Record(sound, book));

        string list = string.Concat(paths.Select(static entry => $"{entry.Key}\t{entry.Value}\n"));
        return jobs.Append(new Job("sound paths", output => output.Write(AudioClip.ListPath, list)) { Settings = list });

        void Add(SoundBlock block, string file, IEnumerable<string> asked, Func<byte[]> record)
        {
            foreach (string path in asked)
                if (!paths.TryAdd(path, file)) throw block.Head.Fault($"{path} is already {paths[path]}.");
            jobs.Add(new Job(file, output => output.Write(file, record())) { Code = Players, Settings = book.TextOf(block) });
        }
    }

    /// <summary>Every word of the heading is a name of the sound.</summary>
    private static IEnumerable<string> SoundPaths(SoundBlock sound) =>
        from folder in sound.Folders
        from name in sound.Head.Words.Skip(1)
        select $"{folder}/{name}";

    /// <summary>Music lies in the folder that the second word of its name says.</summary>
    private static IEnumerable<string> MusicPaths(SoundBlock music) =>
        from line in music.LinesOf("as")
        from name in line.Words.Skip(1)
        let kind = name.Split('_') is ["BGM", var second, ..] ? second : throw line.Fault($"'{name}' is no name for music. Write BGM_Kind or BGM_Kind_Anything.")
        from folder in music.Folders
        select $"{folder}/{kind}/{name}";
}
