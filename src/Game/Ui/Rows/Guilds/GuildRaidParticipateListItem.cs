/*
 * Shows one day of a guild raid as a stack of score lines, one for each entry in the data. Lines
 * are made by copying _score and are kept for later updates.
 */
using Game.Services.Texts;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Guilds;

/// <summary>A day of the raid, as high as it has attacks.</summary>
public sealed class GuildRaidParticipateListItem : ListItem<GuildRaidParticipateListItem.GuildRaidParticipateListItemData>
{
    [Bind] private Text _txtDay;
    [Bind] private GameObject _rtScores;
    [Bind] private GuildRaidParticipateScore _score;

    protected override void Show(GuildRaidParticipateListItemData data)
    {
        _txtDay.Value = LocalText.GetStringFormat("Guild_Raid_Date", data.Day);
        // Lines are added when there are too few, but never removed. After a day with five scores,
        // a day with three fills the first three and hides the other two.
        var scores = data.ParticipateScoreDatas;
        while (_rtScores.ChildCount < scores.Count) _score.Copy(_rtScores);
        for (int i = 0; i < _rtScores.ChildCount; i++)
        {
            var line = _rtScores.Child(i);
            line.SetActive(i < scores.Count);
            // Each child of _rtScores must carry a GuildRaidParticipateScore, since the result is
            // used without a check.
            if (i < scores.Count) line.Get<GuildRaidParticipateScore>()!.UpdateView(scores[i]);
        }
    }

    public sealed class GuildRaidParticipateListItemData : ListItemData
    {
        public int Day { get; set; }

        public List<GuildRaidParticipateScore.ParticipateScoreData> ParticipateScoreDatas { get; set; } = [];
    }
}
