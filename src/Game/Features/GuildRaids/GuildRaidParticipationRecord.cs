/*
 * Puts one attack on screen from values the caller has worked out: the elapsed time is formatted
 * into a text, and the score goes on to its own view.
 */
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows.Guilds;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.GuildRaids;

/// <summary>Who has just attacked the boss, and how long ago.</summary>
public sealed class GuildRaidParticipationRecord : ContentViewBase
{
    [Bind] private Text _txtTime;
    [Bind] private GuildRaidParticipateScore _score;

    /// <summary>
    /// Takes a span, not a moment, so the text stands still until the next call.
    /// </summary>
    public void UpdateView(TimeSpan ago, GuildRaidParticipateScore.ParticipateScoreData score)
    {
        _txtTime.Value = LocalText.GetStringFormat("Common_Time_Ago", UIUtils.GetRemainingDateStringTotalHours(ago));
        _score.UpdateView(score);
    }
}
