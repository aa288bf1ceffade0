using System.Text;
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tests.Utils;

public class VerifyUtilsTest
{
    [Theory]
    [InlineData("{0} of {1}, {3}", 2)]
    [InlineData("{1}", 0)]
    [InlineData(null, 0)]
    public void Placeholders_are_counted_up_to_the_first_gap(string? text, int count) => Assert.Equal(count, VerifyUtils.GetArgumentCount(text));

    [Fact]
    public void Every_row_is_checked_whatever_the_others_do()
    {
        var rows = new Dictionary<int, Row>
        {
            [1] = new("fine", (_, _) => true),
            [2] = new("#REF! again", VerifyUtils.CheckRefErrors),
            [3] = new("", (_, _) => throw new InvalidOperationException("broken")),
        };

        (bool success, string report) = VerifyUtils.VerifyRows("sample_data", rows, new MetaTableService(new MemoryFileProvider()));

        Assert.False(success);
        Assert.Equal("sample_data\nID : 2\n'Text' 칼럼에 #REF! 문자열이 들어있습니다.\n\nID : 3\nbroken\n\n", report);
    }

    private sealed record Row(string Text, Func<object, StringBuilder, bool> Check) : IVerify
    {
        public (bool Success, string Report) Verify(MetaTableService service)
        {
            var report = new StringBuilder();
            return (Check(this, report), report.ToString());
        }
    }
}
