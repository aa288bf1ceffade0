/*
 * Shows the reward for each win, the one for the first win, and what is inside when the main
 * reward is a box. The base class calls UpdateView whenever the board is shown, so each part is
 * set or hidden anew.
 */
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Features.Advent.Fields;

/// <summary>What a win over the leader brings, and what the first one brings on top.</summary>
public sealed class AdventInfoRewardTab : AdventInfoTabBase
{
    [Bind] private RewardListItem _mainReward;
    [Bind] private Text _txtMainReward;
    [Bind] private GameObject _goFirst;
    [Bind] private RewardListItem _firstReward;
    [Bind] private GameObject _goFirstClear;
    [Bind] private BoxContentsView _contents;

    protected override void UpdateView(AdventFieldBossInfoContent.InfoData data)
    {
        RewardCells.Show(_mainReward, data.MainRewardData);
        _txtMainReward.Value = UIUtils.RemoveRichTextColor(data.MainRewardData?.GetName() ?? "");
        _goFirst.SetActive(data.FirstRewardData != null);
        RewardCells.Show(_firstReward, data.FirstRewardData);
        // Marks the first reward as taken; the reward itself stays visible.
        _goFirstClear.SetActive(data.IsFirstClear);
        bool isBox = data.MainRewardData is { ItemData.PopupType: ItemPopupType.ConsumableBox };
        _contents.GameObject.SetActive(isBox);
        // The view is switched on before it is filled, and hidden again if ShowRandomBox reports
        // false. `isBox` already proves that the main reward is not null.
        if (isBox && !_contents.ShowRandomBox(data.MainRewardData!.MetaId)) _contents.GameObject.SetActive(false);
    }
}
