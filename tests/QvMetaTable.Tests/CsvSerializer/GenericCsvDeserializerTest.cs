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
        Assert.Equal(new DateTime(2024, 2, 3, 4, 5, 6, DateTimeKind.Utc), row.When);
        Assert.Equal(DateTimeKind.Utc, row.When.Kind);
        Assert.Equal(new DateTime(2024, 1, 1), row.Maybe);
        Assert.Equal([7, 0, 9], row.List!);
        Assert.Equal([(SampleKind.First, 5), (SampleKind.None, 6)], row.Parts!.Select(part => (part.Kind, part.Amount)));
    }

    private static List<SampleData> Read(string csv) =>
        GenericCsvDeserializer<SampleData>.Deserialize(Encoding.UTF8.GetBytes(csv), "sample_data");
}
