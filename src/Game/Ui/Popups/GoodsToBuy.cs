using Game.Ui.Rows.Rewards;
using QvMetaTable.Defines;

namespace Game.Ui.Popups;

/// <summary>Something in a shop, and its price.</summary>
public sealed record GoodsToBuy(RewardListItem.RewardListItemData Reward, RewardType PriceType, int PriceId, long PriceAmount, Action? DoneBuy);
