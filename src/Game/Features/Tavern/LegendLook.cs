using Game.Services.Assets;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Features.Tavern;

/// <summary>The sky under which a legend is called, and what a touch sets free there. Both are layouts that the legend's row names.</summary>
internal static class LegendLook
{
    private const string Folder = "UI/OutGame/Tavern/";
    private const string MainSky = "board_legend_gacha_bg_main";

    /// <param name="holder">Whatever it holds goes.</param>
    /// <param name="name">Empty for the hill of lanterns.</param>
    public static void SetSky(GameObject holder, string? name) => Fill(holder, string.IsNullOrEmpty(name) ? MainSky : name);

    public static void SetTouch(GameObject holder, string? name)
    {
        if (!string.IsNullOrEmpty(name)) Fill(holder, name);
    }

    private static void Fill(GameObject holder, string name)
    {
        while (holder.ChildCount > 0) holder.Child(0).DestroyNow();
        ResourceManager.LoadResource<Layout>(Folder + name, ResourceManager.Bundle.ui_outgame)?.Create(holder);
    }
}
