/*
 * Tests the helpers behind the table checks: counting a text's placeholders, and gathering the
 * findings of all rows into one report. The rows are made up here, so no table files are needed.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tests.Utils;

public class VerifyUtilsTest
{
    /// <summary>
    /// In the first case {2} is missing, so {3} no longer counts; without {0} the count is 0.
    /// </summary>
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
            [1] = new("fine"),
            [2] = new("#REF! again"),
            [3] = new("breaks off"),
            [4] = new("#REF!"),
        };

        (bool success, string report) = VerifyUtils.VerifyRows("sample_data", rows, new MetaTableService(new MemoryFileProvider()));

        Assert.False(success);
        Assert.Equal(
            "sample_data\n"
            + "ID : 2\n'Text' 칼럼에 #REF! 문자열이 들어있습니다.\n\n"
            + "ID : 3\nbroken\n\n"
            + "ID : 4\n'Text' 칼럼에 #REF! 문자열이 들어있습니다.\n\n",
            report);
    }

    private sealed record Row(string Text) : IVerify
    {
        public (bool Success, string Report) Verify(MetaTableService service)
        {
            // An exception must become a finding of its own row, with its message as the text, and
            // must not keep row 4 from being checked.
            if (Text == "breaks off")
                throw new InvalidOperationException("broken");
            var findings = new Findings();
            findings.AddRefErrors(this);
            return findings.Result;
        }
    }
}
