/*
 * Shows a title and a list of reward rows that the caller has already built and marked.
 */
using Game.Services.Texts;
using Game.Ui.Popups;
using QvApiModels.League.TopHonor;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Leagues;

/// <summary>What every place or round is worth. The player's own is marked.</summary>
public sealed class TopHonorRewardInfoPopup : Popup
{
    [Bind] private Text _txtTitle;
    [Bind] private ListView _loopScroll;

    public void SetData(TopHonorReward type, List<TopHonorRewardInfoListItem.ItemData> rows)
    {
        // The text key ends in the kind's name, so League reads Top_Honor_Reward_League. A new
        // kind needs a text of that form.
        _txtTitle.Value = LocalText.GetString("Top_Honor_Reward_" + type);
        _loopScroll.Init<TopHonorRewardInfoListItem>(rows.Count, (row, i) => row.UpdateView(rows[i]));
        _loopScroll.Refill();
    }
}
