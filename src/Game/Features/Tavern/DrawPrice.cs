using Game.Data;
using Game.Shell;
using QvCore.Logics;
using QvCore.Models;
using QvMetaTable.Tables;

namespace Game.Features.Tavern;

/// <summary>With what the player pays a draw: tickets as long as there are enough, then diamonds.</summary>
/// <param name="Way">1 or 2, as the server numbers the ways to pay.</param>
/// <param name="Usual">Without a sale.</param>
/// <param name="Now">What is paid.</param>
/// <param name="IsEnough">Whether the player has it.</param>
/// <param name="HasFirst">Whether the first way is open, which is worth a mark.</param>
public sealed record DrawPrice(int Way, Price Usual, Price Now, bool IsEnough, bool HasFirst)
{
    public bool IsSale => Usual.Amount != Now.Amount;

    public bool IsDia => InventoryDataManager.IsDiaId(Now.Id);

    public static DrawPrice Of(GachaTypeData draw, bool isTen, bool isSale)
    {
        bool hasFirst = Owns(Logics.Draws.GetPrice(draw, 1, isTen, isSale)), hasSecond = Owns(Logics.Draws.GetPrice(draw, 2, isTen, isSale));
        int way = hasFirst || draw.CurrencyId2 == 0 ? 1 : 2;
        return new DrawPrice(
            way, Logics.Draws.GetPrice(draw, way, isTen, false) ?? default, Logics.Draws.GetPrice(draw, way, isTen, isSale) ?? default, hasFirst || hasSecond, hasFirst);
    }

    private static bool Owns(Price? price) => price is { } wanted && GameService.Instance.DataManager.Inventory.GetCurrencyAmount(wanted.Id) >= wanted.Amount;
}
