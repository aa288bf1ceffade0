namespace Game.Lobby;

/// <content>Places that data can name.</content>
public sealed partial class LobbyScene
{
    public const string Inv_PackageShopBuyDia = "PackageShopBuyDia";

    public void InvokeShortCut(string? shortCut, Action? done) => Say(OpensSoon.PackageShop);
}
