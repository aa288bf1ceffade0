using System.Text;
using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tests.CsvSerializer;

public class GenericCsvDeserializerTest
{
    [Fact]
    public void Every_kind_of_column_is_filled()
    {
        SampleData row = Read(
            """"
            When,Strict, Id ,Name,Ratio,Big,Small,Open,Lenient,Maybe,List1,List3,Type1,Amount1,Type2,Amount2,Unknown
            2024-02-03 04:05:06,Second,12.7,"a, ""b""",1.5e2,9223372036854775807,4000000000,yes,second,2024-01-01,7,9,First,5,,6,x
            """").Single();

        Assert.Equal((12, "a, \"\"b\"\"", 150f, long.MaxValue, 4000000000, true), (row.Id, row.Name, row.Ratio, row.Big, row.Small, row.Open));
        Assert.Equal((SampleKind.Second, SampleFlags.Second), (row.Strict, row.Lenient));
        Assert.Equal(new DateTime(2024, 2, 3, 4, 5, 6), row.When);
        Assert.Equal(DateTimeKind.Utc, row.When.Kind);
        Assert.Equal(new DateTime(2024, 1, 1), row.Maybe);
        Assert.Equal([7, 0, 9], row.List!);
        Assert.Equal([(SampleKind.First, 5), (SampleKind.None, 6)], row.Parts!.Select(part => (part.Kind, part.Amount)));
        Assert.Equal(0, row.Amount1);
    }

    [Fact]
    public void Missing_cells_keep_their_defaults_and_arrays_are_complete()
    {
        List<SampleData> rows = Read("Id,Name,List1,Type1\n7\n\n8,,,");

        Assert.Equal([7, 0, 8], rows.Select(row => row.Id));
        Assert.All(rows, row => Assert.Null(row.Name));
        Assert.All(rows, row => Assert.Equal((3, 2), (row.List!.Length, row.Parts!.Length)));
        Assert.Empty(Read("Id,Name"));
        Assert.Empty(Read(""));
    }

    [Theory]
    [InlineData("Name,Id\na,2147483648", 2, 2, "(Id): 2147483648 is outside the range")]
    [InlineData("Big\n9223372036854775808", 2, 1, "too long")]
    [InlineData("Small\n-1", 2, 1, "outside the range")]
    [InlineData("Ratio\nhalf", 2, 1, "'half' is not a number")]
    [InlineData("Open\n1", 2, 1, "neither true nor false")]
    [InlineData("When\nsoon", 2, 1, "soon")]
    [InlineData("Strict\nsecond", 2, 1, "Undefined Enum Value.\nType : QvMetaTable.Tests.CsvSerializer.SampleKind, Value : second")]
    [InlineData("Strict\n2", 2, 1, "Undefined Enum Value")]
    [InlineData("Lenient\nThird", 2, 1, "Undefined Enum Value")]
    [InlineData("List4\n1", 2, 1, "no element of this number")]
    [InlineData("Id\n1,2", 2, 2, "more cells than the header")]
    [InlineData("Id,Name\n1,ab\"c", 2, 2, "quote")]
    [InlineData("Id,Name\n1,\"ab\"c", 2, 2, "quote")]
    [InlineData("Id,Name\n1,\"ab\n2,cd", 2, 2, "never closed")]
    public void A_bad_cell_is_named(string csv, int row, int column, string message)
    {
        var error = Assert.Throws<CsvParseErrorException>(() => Read(csv));

        Assert.Equal((row, column), (error.Row, error.Column));
        Assert.StartsWith($"sample_data.csv row {row}, column {column}", error.Message);
        Assert.Contains(message, error.Message);
    }

    [Theory]
    [InlineData(new byte[] { 0xFF, 0xFE, (byte)'I', 0 }, 1)] // UTF-16
    [InlineData(new byte[] { (byte)'N', (byte)'a', (byte)'m', (byte)'e', (byte)'\n', 0xE3, (byte)',' }, 2)] // a letter cut off in the middle
    public void Other_encodings_are_refused(byte[] data, int row)
    {
        var error = Assert.Throws<CsvParseErrorException>(() => GenericCsvDeserializer<SampleData>.Deserialize(data, "sample_data"));

        Assert.Equal(row, error.Row);
        Assert.Contains("UTF-8", error.Message);
    }

    [Theory]
    [InlineData("abc", 0)]
    [InlineData(" ", 0)]
    [InlineData("-", 0)]
    [InlineData(" +7", 7)]
    [InlineData("-12abc", -12)]
    public void A_whole_number_is_its_first_digits_and_none_is_0(string cell, int value) => Assert.Equal(value, Read($"Name,Id\na,{cell}").Single().Id);

    [Fact]
    public void A_bad_row_can_be_left_out_with_a_line_in_the_log()
    {
        var (usual, log) = (Console.Out, new StringWriter());
        Console.SetOut(log);
        try
        {
            List<SampleData> rows = GenericCsvDeserializer<SampleData>.Deserialize("Id,Open\n1,yes\n2,1\n3,no"u8, "sample_data", throwExceptionIfError: false);
            Assert.Equal([1, 3], rows.Select(row => row.Id));
        }
        finally
        {
            Console.SetOut(usual);
        }

        Assert.Contains("data: SampleData, row: 3, col: 2, error:", log.ToString());
    }

    [Fact]
    public void Properties_can_have_other_columns_none_or_a_few_together()
    {
        OddData row = GenericCsvDeserializer<OddData>.Deserialize("Own,Other,Hidden,Type,Amount,Tiny,Huge,Exact\n1,2,3,First,5,-128,9223372036854775807,0.1"u8, "odd_data").Single();

        Assert.Equal((2, 0, SampleKind.First, 5), (row.Own, row.Hidden, row.Part!.Kind, row.Part.Amount));
        Assert.Equal((sbyte.MinValue, (ulong)long.MaxValue, 0.1), (row.Tiny, row.Huge, row.Exact));
    }

    [Fact]
    public void A_class_must_say_how_it_is_filled()
    {
        Assert.Equal(
            "Type Unmarked needs [CsvObject] attribute",
            Assert.Throws<InvalidOperationException>(() => GenericCsvDeserializer<Unmarked>.Deserialize([], "sample_data")).Message);
        Assert.Contains(
            "List is not defined",
            Assert.Throws<InvalidOperationException>(() => GenericCsvDeserializer<Unnumbered>.Deserialize([], "sample_data")).Message);
    }

    private static List<SampleData> Read(string csv) =>
        GenericCsvDeserializer<SampleData>.Deserialize(Encoding.UTF8.GetBytes(csv), "sample_data");

    private sealed class Unmarked;

    [CsvObject]
    private sealed class OddData
    {
        [CsvColumn("Other")] public int Own { get; init; }
        [CsvIgnore] public int Hidden { get; init; }
        [CsvCompoundColumn] public SamplePart? Part { get; init; }
        public sbyte Tiny { get; init; }
        public ulong Huge { get; init; }
        public double Exact { get; init; }
    }

    [CsvObject]
    private sealed class Unnumbered
    {
        public int[]? Numbers { get; init; }
    }
}
