using ContentBuilder.Films;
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
        {
            // A machine that cannot pack the music keeps it as it is: the game plays both.
            string ending = FilmWriter.IsPossible ? VorbisFile.Ending : ".wav";
            AddPaths(music, MusicPaths(music), $"sound/music/{music.Name}{ending}");
            AddJob(music, $"sound/music/{music.Name}{ending}", () => new Piece(music, book).Record());
        }
        foreach (var sound in book.All("sound"))
        {
            // What is heard all the time is played several times, each time a little differently.
            string[] files = [.. Enumerable.Range(1, (int)sound.Head.Number("takes", 1, 1, 5)).Select(take => $"sound/{sound.Name}{(take == 1 ? "" : $".{take}")}{PackedFile.Ending}")];
            AddPaths(sound, SoundPaths(sound), string.Join('\t', files));
            for (int i = 0; i < files.Length; i++)
            {
                int take = i;
                AddJob(sound, files[i], () => Effect.Record(sound, book, take));
            }
        }

        string list = string.Concat(paths.Select(static entry => $"{entry.Key}\t{entry.Value}\n"));
        return jobs.Append(new Job("sound paths", output => output.Write(AudioClip.ListPath, list)) { Settings = list });

        void AddPaths(SoundBlock block, IEnumerable<string> asked, string files)
        {
            foreach (string path in asked)
                if (!paths.TryAdd(path, files)) throw block.Head.Fault($"{path} is already {paths[path]}.");
        }

        void AddJob(SoundBlock block, string file, Func<byte[]> record) => jobs.Add(new Job(file, output => Write(output, file, record())) { Code = Players, Settings = book.TextOf(block) });
    }

    private static void Write(Output output, string file, byte[] wave)
    {
        if (file.EndsWith(VorbisFile.Ending, StringComparison.Ordinal)) VorbisWriter.Write(wave, output.Claim(file));
        else output.Write(file, wave);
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
