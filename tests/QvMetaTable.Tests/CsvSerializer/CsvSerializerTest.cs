using System.Text;
using QvMetaTable.CsvSerializer;
using Serializer = QvMetaTable.CsvSerializer.CsvSerializer;

namespace QvMetaTable.Tests.CsvSerializer;

public class CsvSerializerTest
{
    [Theory]
    [InlineData(0, "Part0,Part1\n5,6")]
    [InlineData(7, "Part7,Part8\n5,6")]
    public void Numbered_columns_begin_where_the_options_say_when_their_class_leaves_it_open(int baseIdx, string csv)
    {
        var serializer = new Serializer(new CsvSerializerOptions { BaseIdx = baseIdx });
        Assert.Equal([5, 6], serializer.Deserialize<OpenData>(Encoding.UTF8.GetBytes(csv), "open_data").Single().Parts!);
    }

    [Fact]
    public void A_class_can_bring_its_own_reader()
    {
        CsvSerializerResolver.Current.RegisterResolvers([new(typeof(OwnData), new OwnReader())]);
        Assert.Equal(3, new Serializer().Deserialize<OwnData>("abc"u8, "own_data").Single().Length);
    }

    [CsvObject]
    private sealed class OpenData
    {
        [CsvListColumn("Part", 2, -1)] public int[]? Parts { get; init; }
    }

    private sealed class OwnData
    {
        public int Length { get; init; }
    }

    private sealed class OwnReader : ISerializerResolver, ISerializer<OwnData>
    {
        public ISerializer<T> Resolve<T>() => (ISerializer<T>)(object)this;

        public List<OwnData> Deserialize(ReadOnlySpan<byte> data) => [new OwnData { Length = data.Length }];
    }
}
