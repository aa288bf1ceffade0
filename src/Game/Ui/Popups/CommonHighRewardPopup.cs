using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Popups;

/// <summary>What the player got, and what for.</summary>
public sealed class CommonHighRewardPopup : CommonRewardPopup
{
    [Bind] private Text _txtDesc;

    public void UpdateView(string title, string desc, IReadOnlyList<RewardListItem.RewardListItemData> rewards, Action? doneClose)
    {
        _txtDesc.Value = desc;
        UpdateView(title, rewards, doneClose);
    }
}
