using System.Globalization;

namespace ContentBuilder.Tables;

/// <summary>
/// The curves behind the game's numbers, by name: points "x:value", with an even step or an even factor between them.
/// A designer who wants heroes to grow more slowly moves a point here and leaves 5,000 cells alone.
/// </summary>
internal sealed class CurveBook
{
    private readonly Dictionary<string, (bool Grows, double Step, (double X, double Value)[] Points)> _curves = new(StringComparer.Ordinal);

    /// <param name="files">Columns Name, Between (even or factor), Points ("1:20 50:4000") and RoundTo (10: to full tens; empty: to whole numbers).</param>
    public static CurveBook Read(IEnumerable<string> files)
    {
        var book = new CurveBook();
        foreach (string file in files) book.Add(file);
        return book;
    }

    /// <summary>The curve's value, held at its ends, rounded as the curve says. Null for an unknown name.</summary>
    public double? At(string name, double x)
    {
        if (!_curves.TryGetValue(name, out var curve)) return null;
        var points = curve.Points;
        int next = Array.FindIndex(points, p => p.X >= x);
        double value = next switch
        {
            -1 => points[^1].Value,
            0 => points[0].Value,
            _ => Between(points[next - 1], points[next], x, curve.Grows),
        };
        return Math.Round(value / curve.Step, MidpointRounding.AwayFromZero) * curve.Step;
    }

    /// <summary>The sum of the curve's values from one whole number to another: what all levels cost together.</summary>
    public double? Total(string name, int from, int to)
    {
        double? total = _curves.ContainsKey(name) ? 0 : null;
        for (int x = from; x <= to; x++) total += At(name, x);
        return total;
    }

    private void Add(string file)
    {
        foreach (var (line, cells) in CsvText.Read(file).Skip(1))
        {
            if (cells.Length < 4 || cells[1] is not ("even" or "factor")) throw new ContentException(file, line, "write: name, even or factor, points, round to");
            try
            {
                var points = cells[2].Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(static p => p.Split(':'))
                    .Select(static p => (X: Number(p[0]), Value: Number(p[1]))).OrderBy(static p => p.X).ToArray();
                if (points.Length == 0 || (cells[1] == "factor" && points.Any(static p => p.Value <= 0))) throw new FormatException();
                _curves[cells[0]] = (cells[1] == "factor", cells[3].Length == 0 ? 1 : Number(cells[3]), points);
            }
            catch (Exception fault) when (fault is FormatException or IndexOutOfRangeException)
            {
                throw new ContentException(file, line, $"curve {cells[0]}: points are written as 1:20 50:4000, those of a factor curve above 0");
            }
        }
    }

    private static double Between((double X, double Value) from, (double X, double Value) to, double x, bool grows)
    {
        double share = (x - from.X) / (to.X - from.X);
        return grows ? from.Value * Math.Pow(to.Value / from.Value, share) : from.Value + ((to.Value - from.Value) * share);
    }

    private static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}
