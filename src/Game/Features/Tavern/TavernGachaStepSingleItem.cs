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
}
