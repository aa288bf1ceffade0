using Game.Services.Assets;
using QvEngine.Drawing;
using static Game.Services.Assets.ResourceManager.Bundle;

namespace Game.Ui;

/// <content>Pictures of places.</content>
public static partial class UIUtils
{
    private static readonly (string Folder, ResourceManager.Bundle Bundle)[] Backgrounds =
    [
        ("Background/Story/", background_story),
        ("Background/HeroIllust/", background_heroillust),
        ("Background/Advent/", background_advent),
        ("Background/Chapter/", background_chapter),
        ("Background/Heroes/", background_heroes),
        ("Background/Ingame/", background_ingame),
        ("Background/League/", background_league),
        ("Background/Stage/", background_stage),
        ("Background/StoryReplay/", background_storyreplay),
    ];

    /// <summary>The picture at a whole path, from the bundle of its folder.</summary>
    public static Sprite? GetBackgroundSprite(string path) =>
        ResourceManager.LoadResource<Sprite>(path, Array.Find(Backgrounds, one => path.Contains(one.Folder, StringComparison.Ordinal)).Bundle);
}
