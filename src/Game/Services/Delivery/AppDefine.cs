namespace Game.Services.Delivery;

/// <summary>The stores, as the application configuration names them.</summary>
public enum AppDefine
{
    Editor,
    GooglePlay,
    AppleStore,
    OneStore,
    Huawei,
}
