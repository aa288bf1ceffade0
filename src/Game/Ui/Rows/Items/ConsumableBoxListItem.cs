/*
 * Shows a thing from a box with one of two captions, the count owned or the rate. UpdateView fills
 * both texts, so SetRateBtn only has to switch which one is visible. The choice is kept in the
 * record, not in the row, and therefore survives when the list fills the row with other records
 * and comes back to this one.
 */
using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Items;

/// <summary>Something that lies in a box: how many of it the player has, or how likely it is.</summary>
public sealed class ConsumableBoxListItem : ListItem
{
    [Bind] private RewardListItem _reward;
    [Bind] private Text _txtHasCount;
    [Bind] private Text _txtRate;

    public enum State
    {
        HasItem,
        Rate,
    }

    public override void UpdateView(ListItemData listItemData)
    {
        // Has to come first: it stores the record in Data, which SetRateBtn reads below.
        base.UpdateView(listItemData);
        if (listItemData is not ItemData data) return;
        _reward.UpdateView(data.RewardListItemData);
        _txtHasCount.Value = data.RewardListItemData.GetHasCount();
        _txtRate.Value = data.StrRate;
        SetRateBtn(data.State);
    }

    public void SetRateBtn(State state)
    {
        // Before the row has a record there is nothing to switch, and the call does nothing.
        if (Data is not ItemData data) return;
        data.State = state;
        _txtHasCount.GameObject.SetActive(state == State.HasItem);
        _txtRate.GameObject.SetActive(state == State.Rate);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _reward.ClickEvent = RewardCells.Explain;
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(RewardListItem.RewardListItemData reward, int index) => (RewardListItemData, Index) = (reward, index);

        /// <param name="totalRate">That of all things in the box together.</param>
        public ItemData(RewardListItem.RewardListItemData reward, float rate, float totalRate, int index)
            : this(reward, index) => StrRate = UIUtils.ToShareString(rate, totalRate);

        public RewardListItem.RewardListItemData RewardListItemData { get; }

        public State State { get; set; }

        /// <summary>
        /// Stays empty for a record made without a rate.
        /// </summary>
        public string StrRate { get; } = "";
    }
}
