using System.IO.Compression;
using System.Text;
using ContentBuilder.Figures;
using ContentBuilder.Figures.Moves;
using ContentBuilder.Figures.Puppets;
using QvEngine.Animation.Skeletons;

namespace ContentBuilder.Steps;

/// <summary>Paints the figures and writes their skeletons, each with a page of its own.</summary>
internal sealed class FigureStep : IStep
{
    public IEnumerable<Job> Plan(ContentFolder content)
    {
        var files = content.Files("Figures", "*.txt");
        var book = new Lazy<MoveBook>(() => new MoveBook(files));
        return FigureBook.All.Select(figure => new Job("figure " + figure.Name, output => Make(figure, book.Value, output)) { IsStampedByUse = true, Files = files, Settings = figure.Data })
            .Append(Cast());
    }

    /// <summary>A list of all figures for the gallery: in each line a path, a title, a colour and stars.</summary>
    private static Job Cast()
    {
        string lines = string.Concat(FigureBook.All.Select(static figure => $"{figure.Path}\t{figure.Title}\t{figure.Color.ToString().ToLowerInvariant()}\t{figure.Stars}\n"));
        return new Job("figures", output => output.Write("figures.txt", lines)) { Settings = lines };
    }

    private static void Make(Figure figure, MoveBook book, Output output)
    {
        var puppet = figure.Build();
        using var painted = new PaintedPuppet(puppet, figure.Density);
        WritePage(output, figure.Path, painted);
        string lines = Figure.Describe(puppet, painted, book);
        foreach (string path in figure.OtherPaths.Prepend(figure.Path)) WriteLines(output, path, Head(figure.Path, figure) + lines);
        foreach (var (path, build) in figure.Dresses)
        {
            using var dressed = new PaintedPuppet(build(), figure.Density);
            WritePage(output, path, dressed);
            WriteLines(output, path, Head(path, figure, figure.Path) + dressed.Lines);
        }
    }

    private static void WritePage(Output output, string path, PaintedPuppet painted)
    {
        using var pixels = painted.Page.PeekPixels();
        output.Write($"skeleton/{path}", pixels);
    }

    private static void WriteLines(Output output, string path, string lines)
    {
        using var file = new MemoryStream();
        using (var packer = new GZipStream(file, CompressionLevel.Optimal)) packer.Write(Encoding.UTF8.GetBytes(lines));
        output.Write($"skeleton/{path}.txt{SkeletonData.PackedEnding}", file.ToArray());
    }

    private static string Head(string page, Figure figure, string? rig = null) =>
        FormattableString.Invariant($"skeleton 1\n{(rig is null ? "" : $"rig {rig}\n")}page {page} {figure.Density}\n");
}
