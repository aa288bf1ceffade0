using Game.Ui.Rows.Rewards;

namespace Game.Features.Shops.Packages;

/// <summary>What the player has put into one place of a basket.</summary>
/// <param name="ProductNum">By this number the server knows it.</param>
public sealed record CustomPick(int ProductNum, RewardListItem.RewardListItemData Reward);
