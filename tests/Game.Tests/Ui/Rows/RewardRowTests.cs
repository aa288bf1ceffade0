/*
 * Checks how answers and table records become reward data, and how a reward's row shows them.
 * UIUtils builds the data; RewardListItem shows it, first as the thing it was made from if there
 * is one, until ShowReasonItemFx has revealed the result. ReasonItemFx on the data remembers that
 * this was told, so the outcome depends on the record as well as on the row. The last test scrolls
 * a long list to see that rows are reused.
 */
using Game.Ui;
using Game.Ui.Rows.Rewards;
using QvApiModels.Common;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using Kind = Game.Ui.Rows.Rewards.RewardListItem.RewardType;

namespace Game.Tests.Ui.Rows;

public sealed class RewardRowTests : RowTest
{
    private const int Gold = 9100000;
    private const int CashDia = 9100004;
    private const int FreeDia = 9100005;

    [Fact]
    public void Diamonds_of_one_answer_are_one_reward_and_unknown_things_leave_no_gap()
    {
        var rewards = UIUtils.GetRewardList(
        [
            new RewardItem { Type = TransactionItemType.Currency, MetaId = FreeDia, Amount = 100 },
            new RewardItem { Type = TransactionItemType.Undefined, MetaId = Gold, Amount = 1 },
            new RewardItem { Type = TransactionItemType.Currency, MetaId = CashDia, Amount = 50 },
            new RewardItem { Type = TransactionItemType.Currency, MetaId = Gold, Amount = 5_000_000_000 },
        ]);
        // 100 free and 50 paid diamonds become 150 under the free id. The undefined item is
        // dropped before indexes are given, so gold gets 1 and not 2, and its five billion is held
        // to int.MaxValue instead of overflowing.
        Assert.Equal([(FreeDia, 150, 0), (Gold, int.MaxValue, 1)], rewards.Select(static reward => (reward.MetaId, reward.Amount, reward.Index)));
        // Null and the id 0 mean no rewards: the lists come back empty, and the single main reward
        // is null.
        Assert.Empty(UIUtils.GetRewardList(null));
        Assert.Empty(UIUtils.GetRewardItemDatas(0));
        Assert.Null(UIUtils.GetMainRewardItemData(0, 0));
    }

    [Fact]
    public void What_was_made_from_a_hero_shows_the_hero_first_and_then_what_it_became()
    {
        var hero = Tables.UnitRepository.GetValues()[0];
        var row = Make<RewardListItem>("RewardListItem");
        var stones = UIUtils.GetRewardData(Kind.SoulStone, hero.SoulStoneId, 20, 0, TransactionItemType.Hero, hero.Id)!;
        row.UpdateView(stones);
        Assert.False(Sees(row, "_rtItemParent"));
        Assert.NotNull(Find(row, "_rtReasonItemParent").GetInChildren<RewardHeroListItem>());

        row.ShowReasonItemFx();
        // The result is still hidden after 40 steps and visible after 55, so the change happens in
        // between; a new timing of the effect has to keep to these bounds.
        Step(40);
        Assert.False(Sees(row, "_rtItemParent"));
        Step(15);
        Assert.True(Sees(row, "_rtItemParent"));
        Assert.Null(Find(row, "_rtReasonItemParent").GetInChildren<RewardHeroListItem>());

        // Once told, a row that scrolls in shows the reward at once.
        stones.ReasonItemFx = true;
        row.UpdateView(stones);
        Assert.True(Sees(row, "_rtItemParent"));

        // A reveal that is under way does not reach the next record.
        stones.ReasonItemFx = false;
        row.UpdateView(stones);
        row.ShowReasonItemFx();
        // The record changes while the reveal is running, and the 60 steps go past the point where
        // it would have swapped the pictures.
        row.UpdateView(UIUtils.GetRewardData(Kind.Currency, Gold, 5, 0, TransactionItemType.None, 0)!);
        Step(60);
        Assert.Equal("5", Read(row, "_txtCount"));
        Assert.Empty(Errors);
    }

    [Fact]
    public void Whatever_the_tables_can_give_has_a_picture_a_name_and_a_use()
    {
        List<(string From, RewardListItem.RewardListItemData? Reward)> all =
        [
            .. Tables.ApCurrencyRepository.GetValues().Select(static row => ($"energy {row.Id}", UIUtils.GetReward(new RewardItem { Type = TransactionItemType.Ap, MetaId = row.Id, Amount = 3 }))),
            .. Tables.CurrencyRepository.GetValues().Select(static row => ($"currency {row.Id}", UIUtils.GetRewardData(Kind.Currency, row.Id, 3, 0, TransactionItemType.None, 0))),
            .. Tables.PackageProductRepository.GetValues().Select(static row => ($"product {row.Id}", UIUtils.GetRewardData(row))),
            .. Tables.RewardRepository.GetValues().Select(static row => ($"reward {row.Id}", UIUtils.GetRewardItemDatas(row.Id).FirstOrDefault())),
        ];
        var row = Make<RewardListItem>("RewardListItem");
        var faults = new List<string>();
        foreach (var (from, reward) in all)
        {
            if (reward != null) row.UpdateView(reward);
            // A null reward leaves the row with the picture of the record before, so null has to
            // be ruled out first.
            bool hasPicture = reward != null && HasPicture(row);
            if (!hasPicture || reward!.GetName().Length == 0 || reward.GetDesc().Length == 0) faults.Add($"{from}: {reward?.RewardType} {reward?.MetaId}");
        }

        Assert.Empty(faults);
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_list_of_5000_mixed_rewards_makes_no_more_objects_than_fit_into_it()
    {
        int[] items = [.. Tables.ItemRepository.GetValues().Select(static item => item.Id)];
        var list = LayoutLibrary.Read("""<List size="660 1000" columns="5"><Include path="UI/Rows/RewardListItem" /></List>""").Create<ListView>(Root);
        // The item ids repeat by remainder, so neighbouring rows differ and 5000 entries need no
        // 5000 items.
        list.Init<RewardListItem>(5000, (row, index) => row.UpdateView(UIUtils.GetRewardData(Kind.Item, items[index % items.Length], index, index, TransactionItemType.None, 0)!));
        list.Refill();
        for (int index = 0; index < 5000; index += 50)
        {
            list.StartWith(index);
            FrameLoop.Step();
        }

        var rows = new List<RewardListItem>();
        Root.GetAllInChildren(rows);
        // With five columns this is 8 to 14 lines of rows, however long the list is. The hundred
        // jumps before it would have piled up rows if they were not reused.
        Assert.InRange(rows.Count, 40, 70);
        Assert.Empty(Errors);
    }

    private static bool HasPicture(Component row)
    {
        var images = new List<Image>();
        Find(row, "_rtItemParent").GetAllInChildren(images);
        // Only a visible image with "Icon" in its object's name counts, so a frame or background
        // alone is not a picture.
        return images.Exists(static image => image.IsActiveAndEnabled && image.Sprite is not null && image.GameObject.Name.Contains("Icon", StringComparison.Ordinal));
    }
}
