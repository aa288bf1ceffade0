using QvApiModels.Common;
using QvApiModels.Inventory.Private;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Inventory;

/// <summary>Gives goods to a player.</summary>
internal sealed partial class Delivery(Player player, TransactionReason reason) : Booking(player, reason)
{
    private readonly Receipt _receipt = new()
    {
        ExpReward = new RewardExp { PrevLevel = player.Level, CurrentLevel = player.Level, RemainAmount = player.Account.Exp },
    };

    private MetaTableService Tables => Player.Call.Tables;

    public Receipt Give(IEnumerable<Goods> all)
    {
        foreach (Goods goods in Goods.Sorted(Tables, all))
        {
            // A mail can be older than the tables. What they no longer know must not keep the rest of it back.
            if (!goods.IsKnown(Tables))
            {
                Player.Call.Realm.Options.LogError($"Player {Player.Id} could not be given {goods}: the tables do not know it.");
                continue;
            }

            switch (goods.Type)
            {
                case TransactionItemType.Currency: GiveCurrency(goods.Id, goods.Count); break;
                case TransactionItemType.Item: GiveItem(goods.Id, goods.Count); break;
                case TransactionItemType.Ap: GiveEnergy(goods.Id, goods.Count); break;
                case TransactionItemType.UserExp: GiveExperience(goods.Count); break;
                case TransactionItemType.Hero: GiveHeroes(Tables.UnitRepository.GetOrThrow(goods.Id), goods.Count); break;
                case TransactionItemType.Helper: GiveHelpers(Tables.HelperRepository.GetOrThrow(goods.Id), goods.Count); break;
                case TransactionItemType.HeroCostume: GiveCostume(Tables.UnitCostumeRepository.GetOrThrow(goods.Id), goods.Count); break;
                default: throw new InvalidDataException($"{goods} is nothing that can be given.");
            }
        }

        return _receipt;
    }

    private RewardItem GiveCurrency(int id, long count)
    {
        // Diamonds that come back, as in a refund, cannot be told apart any more.
        if (id == Currencies.Diamonds) id = Currencies.FreeDiamonds;
        RewardItem entry = Add(ChangeStack(TransactionItemType.Currency, Tables.CurrencyRepository.GetOrThrow(id).Id, count));
        Player.Did(QuestObject.AccumulateCurrency, count, id);
        return entry;
    }

    /// <summary>Soul stones and legend pieces that no promotion needs any more become guest coins, whoever brings them.</summary>
    private List<RewardItem> GiveItem(int id, long count)
    {
        ItemData item = Tables.ItemRepository.GetOrThrow(id);
        var entries = new List<RewardItem>();
        long kept = Math.Clamp(Keepsakes.Lacking(Player, item), 0, count);
        if (kept > 0)
        {
            entries.Add(Add(ChangeStack(TransactionItemType.Item, id, kept)));
            Player.Did(QuestObject.ItemCollect, kept, id);
        }

        long worth = (count - kept) * item.Value;
        if (worth > 0) entries.Add(InPlaceOf(TransactionItemType.Item, id, GiveCurrency(Currencies.Mileage, worth)));
        return entries;
    }

    private void GiveEnergy(int id, long count)
    {
        Player.Energies.Change(id, count);
        Add(Book(TransactionItemType.Ap, id, count));
    }

    private void GiveExperience(long amount)
    {
        Account account = Player.Account;
        int capacityBefore = Player.Energies.Capacity(Currencies.CampaignEnergy);
        Player.Energies.Settle();
        Add(Book(TransactionItemType.UserExp, Currencies.UserExp, amount));
        account.Exp += amount;
        var gifts = new List<Goods>();
        long needed;
        while (account.Exp >= (needed = Player.LevelRow.ExpAmount)
            && Tables.UserLevelRepository.Get(account.Level + 1) is { } next)
        {
            account.Exp -= needed;
            account.Level = next.UserLevel;
            gifts.AddRange(Goods.OfReward(Tables, next.RewardId));
        }

        account.Exp = Math.Min(account.Exp, needed);
        RewardExp change = _receipt.ExpReward;
        (change.CurrentLevel, change.RemainAmount, change.IncreaseAmount) = (account.Level, account.Exp, amount);
        if (change.CurrentLevel > change.PrevLevel) CelebrateLevel(gifts, capacityBefore);
    }

    private void CelebrateLevel(List<Goods> gifts, int capacityBefore)
    {
        foreach (ApCurrencyData energy in Tables.ApCurrencyRepository.GetValues().Where(energy => energy.ApLevelUpFill))
            gifts.Add(Goods.Energy(energy.Id, Math.Max(0, Player.Energies.Capacity(energy.Id) - Player.Energies.Count(energy.Id))));
        _receipt.LevelUpAcquires.AddRange(Player.Grant(Reason, gifts).All);
        _receipt.LevelUpItemCapacities.Add(new ItemCapacity
        {
            Type = TransactionItemType.Ap,
            MetaId = Currencies.CampaignEnergy,
            PrevCapacity = capacityBefore,
            CurrentCapacity = Player.Energies.Capacity(Currencies.CampaignEnergy),
        });
        Player.Reached(QuestObject.UserLevel, Player.Level);
    }

    private RewardItem Add(RewardItem entry)
    {
        _receipt.Acquires.Add(entry);
        return entry;
    }
}
