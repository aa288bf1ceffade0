using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Tavern;

/// <summary>A result that is no hero, on its own. A tap goes on.</summary>
public sealed class TavernGachaStepSingleItem : Popup
{
    [Bind] private RewardListItem _rewardListItem;
    [Bind] private Text _txtName;
    [Bind] private Graphic[] _lights = [];

    public void SetData(TavernReward result)
    {
        if (result.Reward != null) _rewardListItem.UpdateView(result.Reward);
        _txtName.Value = result.Reward?.GetName() ?? "";
        foreach (var light in _lights) light.Color = TavernGachaPopup.LightOf(result.Grade);
    }

    /// <summary>A piece that the legend needs no more turns into coins before one's eyes.</summary>
    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        _rewardListItem.ShowReasonItemFx();
    }
}
