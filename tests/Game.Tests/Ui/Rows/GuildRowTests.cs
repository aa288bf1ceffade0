/*
 * Checks how a guild raid contribution is turned into a share of the first place's score, and how
 * a day's row grows with its attacks.
 */
using Game.Ui.Rows.Guilds;
using QvApiModels.Guild;

namespace Game.Tests.Ui.Rows;

public sealed class GuildRowTests : RowTest
{
    [Theory]
    [InlineData(1, 0, 0, 1)]
    [InlineData(2, 50, 100, 0.5f)]
    [InlineData(2, 0, 0, 0)] // nobody has scored yet
    public void A_share_is_measured_against_the_first_place(int order, int score, float first, float percent) =>
        Assert.Equal(percent, new GuildRaidContributionListItem.ContributionListItemData(new Rank { Order = order, Score = score }, first, 0).Percent);

    [Fact]
    public void Days_are_as_high_as_they_have_attacks()
    {
        var day = Make<GuildRaidParticipateListItem>("Guild/GuildRaidParticipateListItem");
        day.UpdateView(new GuildRaidParticipateListItem.GuildRaidParticipateListItemData { Day = 1 });
        Step(1);
        Assert.Equal(80, day.Transform.Height);
        // The same row goes from no attacks to six, so it has to grow from 80 after the next step.
        day.UpdateView(new GuildRaidParticipateListItem.GuildRaidParticipateListItemData
        {
            Day = 2,
            ParticipateScoreDatas = [.. Enumerable.Range(0, 6).Select(static i => new GuildRaidParticipateScore.ParticipateScoreData("Pip", i))],
        });
        Step(1);
        Assert.True(day.Transform.Height > 200, $"{day.Transform.Height}");
    }
}
