using ContentBuilder.Figures.Moves;
using ContentBuilder.Films;
using ContentBuilder.Sounds.Music;
using ContentBuilder.Sounds.Script;

namespace ContentBuilder.Steps;

/// <summary>Draws and encodes the prologue. On a machine without the encoder there is none, and the game skips it.</summary>
internal sealed class FilmStep : IStep
{
    public const string File = "Video/prologue.webm";

    /// <summary>Not the blocks, icons and widgets, of which it shows only specks: whoever paints one should not wait for a film.</summary>
    private static readonly string[] Makers = ["ContentBuilder/Art", "ContentBuilder/Figures", "ContentBuilder/Films", "ContentBuilder/Scenes", "ContentBuilder/Sounds"];

    public IEnumerable<Job> Plan(ContentFolder content)
    {
        var sounds = new SoundBook(content.Files("Sounds", "*.txt"));
        if (sounds.All("music").FirstOrDefault(static music => music.Name == "prologue") is not { } score) yield break;
        if (!FilmWriter.IsPossible)
        {
            Console.Error.WriteLine($"{File} is left out: the program ffmpeg is missing.");
            yield break;
        }

        var moves = content.Files("Figures", "*.txt");
        yield return new Job(File, output => FilmWriter.Write(Film.Prologue(new MoveBook(moves)), new Piece(score, sounds).Record(), output.Claim(File)))
        {
            Code = Makers,
            IsStampedByUse = true,
            Files = moves,
            Settings = sounds.TextOf(score),
        };
    }
}
