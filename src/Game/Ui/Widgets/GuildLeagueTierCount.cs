/*
 * Fills a fixed row of slots from a list of season records, pairing icon, count text and record by
 * index.
 */
using System.Globalization;
using QvApiModels.League;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Widgets;

/// <summary>How often somebody ended a season in which league.</summary>
public sealed class GuildLeagueTierCount : ContentViewBase
{
    [Bind] private Image[] _imgTiers = [];
    [Bind] private Text[] _txtCounts = [];

    public void UpdateView(List<SeasonRecord>? records)
    {
        for (int i = 0; i < _imgTiers.Length; i++)
        {
            // A null list compares as false, so every slot hides. With 3 records and 5 slots, 0 to
            // 2 show; records beyond the slots are left out.
            bool isShown = i < records?.Count;
            _imgTiers[i].GameObject.SetActive(isShown);
            _txtCounts[i].GameObject.SetActive(isShown);
            if (!isShown) continue;
            _imgTiers[i].Sprite = AtlasService.GetLeagueRankMark(records![i].RecordType);
            _txtCounts[i].Value = records[i].RecordCount.ToString(CultureInfo.InvariantCulture);
        }
    }
}
