using System.Text;
using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tests.CsvSerializer;

public class CsvParserTest
{
    /// <summary>Expected: | ends a cell, / ends the last cell of a row.</summary>
    [Theory]
    [InlineData("", "")]
    [InlineData("\uFEFF", "")]
    [InlineData("\uFEFFa", "a/")]
    [InlineData("a,b\r\nc,d\r\n", "a|b/c|d/")]
    [InlineData("a\rb\nc", "a/b/c/")]
    [InlineData("x,", "x|/")]
    [InlineData("x,\n", "x|/")]
    [InlineData("a\n\nb", "a//b/")] // a blank line is a row with one empty cell
    [InlineData(" a ,b", " a |b/")]
    [InlineData("a,\"b,c\",d", "a|b,c|d/")]
    [InlineData("\"a\r\nb\",c\nd", "a\r\nb|c/d/")]
    [InlineData("\"a\"\"b\"", "a\"\"b/")] // doubled quotes stay, only the first of a cell loses one
    [InlineData("\"\"\"a\"", "\"a/")]
    [InlineData("\"\"\"\"", "\"/")]
    [InlineData("\"\",a", "|a/")]
    public void Cells_and_rows_are_cut(string csv, string expected)
    {
        var parser = new CsvParser(Encoding.UTF8.GetBytes(csv));
        var cells = new StringBuilder();
        while (parser.ReadCell(out ReadOnlySpan<byte> cell))
            cells.Append(Encoding.UTF8.GetString(cell)).Append(parser.RowEnded ? '/' : '|');
        Assert.Equal(expected, cells.ToString());
    }
}
