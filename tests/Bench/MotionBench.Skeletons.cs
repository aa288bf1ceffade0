using System.Globalization;
using System.Text;
using QvEngine;
using QvEngine.Animation.Skeletons;
using SkiaSharp;

namespace Bench;

/// <summary>Forty figures of a common build: 20 bones, 24 pictures, and an animation that moves nearly all of them.</summary>
internal static partial class MotionBench
{
    private const int Figures = 40;
    private const int Bones = 20;
    private const int Parts = 24;

    private static void MeasureSkeletons()
    {
        string folder = Directory.CreateTempSubdirectory("figures").FullName;
        Directory.CreateDirectory($"{folder}/skeleton");
        using (var page = new SKBitmap(512, 512))
        using (var file = File.Create($"{folder}/skeleton/figure.png")) page.Encode(file, SKEncodedImageFormat.Png, 90);
        File.WriteAllText($"{folder}/skeleton/figure.txt", WriteFigure());
        Resources.Use(folder);

        Measure("skeletons moved", false, () => AddFigures(false));
        Measure("skeletons drawn", true, () => AddFigures(false));
        Measure("skeletons mixed", true, () => AddFigures(true));
        Rounds.Measure("skeletons read", "figure", () =>
        {
            string text = File.ReadAllText($"{folder}/skeleton/figure.txt");
            for (int i = 0; i < 100; i++) new SkeletonReader("figure", "figure").Read(text);
            return 100;
        });
        Resources.Use();
        Directory.Delete(folder, true);
    }

    private static void AddFigures(bool mixes)
    {
        for (int i = 0; i < Figures; i++)
        {
            var figure = new GameObject("figure").Add<SkeletonGraphic>();
            figure.Data = SkeletonData.Load("figure");
            figure.Play("idle")!.Time = i * 0.05f;
            if (mixes) figure.Play("idle")!.MixSeconds = float.MaxValue;
        }
    }

    private static string WriteFigure()
    {
        var text = new StringBuilder("skeleton 1\npage figure 2\n");
        var culture = CultureInfo.InvariantCulture;
        for (int i = 0; i < Bones; i++) text.Append(culture, $"bone b{i} {(i == 0 ? "-" : $"b{(i - 1) / 2}")} {i * 3} {i * 8}\n");
        for (int i = 0; i < Parts; i++) text.Append(culture, $"slot s{i} b{i % Bones}\npart s{i} s{i} {i * 16} 0 16 40 {i * 3} {i * 7}\n");
        text.Append("animation idle 2.2\n");
        for (int i = 0; i < Bones; i++)
            text.Append(culture, $"rotate b{i} smooth 0 0 0.5 4 1.1 {i} 1.6 -3 2.2 0\nmove b{i} smooth 0 0 0 1.1 0 {i} 2.2 0 0\n");
        return text.ToString();
    }
}
