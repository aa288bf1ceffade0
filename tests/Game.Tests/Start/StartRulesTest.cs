using Game.Features.Account;
using Game.Shell.Notices;
using Game.Shell.Start;
using QvMetaTable.Defines;

namespace Game.Tests.Start;

public sealed class StartRulesTest
{
    [Theory]
    [InlineData("a", "all terms privacy push Off start")]
    [InlineData("a p", "terms privacy Disable start")] // without news nobody asks about the night
    [InlineData("t", "terms Disable")]
    [InlineData("t v p", "all terms privacy push Off start")] // the last tick fills the card on top
    [InlineData("t v p n", "all terms privacy push On start")]
    [InlineData("n", "Disable")]
    [InlineData("a v", "terms push Off")]
    public void A_tick_brings_others_along(string taps, string expected)
    {
        var answers = new PolicyAnswers();
        foreach (string tap in taps.Split(' '))
        {
            Action flip = tap switch { "a" => answers.FlipAll, "t" => answers.FlipTerms, "v" => answers.FlipPrivacy, "p" => answers.FlipPush, _ => answers.FlipNight };
            flip();
        }

        string[] shown =
        [
            answers.All ? "all" : "", answers.Terms ? "terms" : "", answers.Privacy ? "privacy" : "", answers.Push ? "push" : "", answers.Night.ToString(),
            answers.CanStart ? "start" : "",
        ];
        Assert.Equal(expected, string.Join(' ', shown.Where(static word => word != "")));
    }

    [Theory]
    [InlineData("abcdefghijklmno", 'p', true)]
    [InlineData("abcdefghijklmnop", 'q', false)]
    [InlineData("가나다라마바사", '아', true)]
    [InlineData("가나다라마바사아", 'a', false)]
    [InlineData("abcdefghijklmno", '가', false)] // one place is left, and it needs two
    public void A_name_has_room_for_sixteen_narrow_letters(string text, char added, bool fits) =>
        Assert.Equal(fits ? added : '\0', NicknameSetupPopup.OnValidateInput(text, text.Length, added));

    [Theory]
    [InlineData(120, 60)]
    [InlineData(45, 10)]
    [InlineData(10, 2)]
    [InlineData(2, null)]
    public void The_closing_time_is_called_out_an_hour_ten_and_two_minutes_before(double minutesLeft, int? next) =>
        Assert.Equal(next, MaintenanceManager.NextCall(minutesLeft));

    [Fact]
    public void The_period_of_a_closed_time_is_written_as_the_language_writes_dates()
    {
        long start = new DateTimeOffset(new DateTime(2026, 12, 7, 8, 5, 0, DateTimeKind.Local)).ToUnixTimeMilliseconds(), end = start + (90 * 60_000);
        Assert.Equal("12-07-2026 08:05 ~ 12-07-2026 09:35", BoardCheckServer.PeriodOf(start, end, LocalizeType.ENG));
        Assert.Equal("2026:12:07:08:05 ~ 2026:12:07:09:35", BoardCheckServer.PeriodOf(start, end, LocalizeType.KOR));
    }
}
