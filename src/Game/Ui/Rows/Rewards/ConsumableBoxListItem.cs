using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Rewards;

/// <summary>Something in a box, with how many the player has of it or how likely it is. What is needed no more says so.</summary>
public sealed class ConsumableBoxListItem : ListItem<ConsumableBoxListItem.ItemData>
{
    [Bind] private RewardListItem _reward;
    [Bind] private Text _txtHasCount;
    [Bind] private Text _txtRate;

    public enum State
    {
        HasItem,
        Rate,
    }

    protected override void Show(ItemData data)
    {
        _reward.UpdateView(data.RewardListItemData);
        _reward.ClickEvent = _ => OnClick();
        _txtHasCount.Value = data.RewardListItemData.GetOwnedNotice();
        _txtRate.Value = data.StrRate;
        _txtHasCount.GameObject.SetActive(data.State == State.HasItem);
        _txtRate.GameObject.SetActive(data.State == State.Rate);
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(RewardListItem.RewardListItemData reward, int index)
        {
            (RewardListItemData, Index) = (reward, index);
            reward.IsOffered = true;
        }

        /// <param name="rate">Its share of <paramref name="total"/>.</param>
        public ItemData(RewardListItem.RewardListItemData reward, int rate, int total, int index) : this(reward, index) =>
            StrRate = UIUtils.ToShareString(rate, total);

        public RewardListItem.RewardListItemData RewardListItemData { get; }

        /// <summary>What the row says below the thing.</summary>
        public State State { get; set; }

        public string StrRate { get; } = "";
    }
}
