using QvMetaTable.Defines;

namespace LocalServer.Inventory;

/// <summary>The currencies and energies that rules know by their number.</summary>
internal static class Currencies
{
    public const int Gold = 9100000;
    public const int HeroExp = 9100001;
    public const int UserExp = 9100002;
    public const int SoulDust = 9100003;
    public const int BoughtDiamonds = 9100004;
    public const int FreeDiamonds = Currency.FREE_DIA_ID;

    /// <summary>A price that the free diamonds pay first, and then the bought ones.</summary>
    public const int Diamonds = Currency.CONSUME_DIA_ID;

    public const int Mileage = 9100020;
    public const int CampaignEnergy = 9110000;
}
