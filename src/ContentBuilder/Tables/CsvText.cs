using System.Text;

namespace ContentBuilder.Tables;

/// <summary>Reads and writes the designers' table files. Cells come without their outer quotes.</summary>
internal static class CsvText
{
    /// <summary>Cuts a file into rows, each with the line on which it starts. Empty lines and lines that start with # are left out.</summary>
    public static IEnumerable<(int Line, string[] Cells)> Read(string file)
    {
        string text = File.ReadAllText(file).Replace("\r\n", "\n");
        var cells = new List<string>();
        int at = 0, line = 1;
        while (at < text.Length)
        {
            int start = line;
            if (text[at] is '\n' or '#')
            {
                at = NextLine(text, at);
                line++;
                continue;
            }

            cells.Clear();
            do cells.Add(ReadCell(file, text, ref at, ref line));
            while (at < text.Length && text[at++] == ',');
            line++;
            yield return (start, [.. cells]);
        }
    }

    public static void Append(StringBuilder target, string cell)
    {
        if (cell.AsSpan().IndexOfAny(",\"\n") < 0) target.Append(cell);
        else target.Append('"').Append(cell.Replace("\"", "\"\"")).Append('"');
    }

    private static int NextLine(string text, int at)
    {
        int end = text.IndexOf('\n', at);
        return end < 0 ? text.Length : end + 1;
    }

    // Stops at the comma or line break behind the cell.
    private static string ReadCell(string file, string text, ref int at, ref int line)
    {
        if (at >= text.Length || text[at] != '"')
        {
            int end = text.AsSpan(at).IndexOfAny(',', '\n');
            end = end < 0 ? text.Length : at + end;
            string plain = text[at..end];
            at = end;
            return plain;
        }

        var cell = new StringBuilder();
        int first = line;
        for (at++; ; at++)
        {
            if (at >= text.Length) throw new ContentException(file, first, "the quote that opens this cell is never closed");
            if (text[at] == '\n') line++;
            if (text[at] != '"') cell.Append(text[at]);
            else if (at + 1 < text.Length && text[at + 1] == '"') cell.Append(text[at++]);
            else break;
        }

        at++;
        if (at < text.Length && text[at] is not (',' or '\n')) throw new ContentException(file, line, "a quote may only stand around a whole cell");
        return cell.ToString();
    }
}
