using System.Text;
using Game.Services.Delivery;
using QvCore.Puzzle.Maps;
using QvEngine;

namespace Game.Services.Assets;

/// <summary>The bundles that callers name. A bundle's file is called like its value.</summary>
public static partial class ResourceManager
{
    public enum Bundle
    {
        none,
        sounds_efx, sounds_ingame, sounds_story, sounds_voice,
        bgm_advent, bgm_campaign, bgm_challengetower, bgm_event, bgm_gacha, bgm_guild, bgm_guildraid, bgm_guildwar, bgm_hero,
        bgm_leaguewar, bgm_outside, bgm_result, bgm_shop, bgm_skyisland, bgm_story, bgm_tavern, bgm_territory, bgm_library,
        helper, fleamarket, npc,
        background_advent, background_chapter, background_heroes, background_ingame, background_league, background_stage,
        background_story, background_heroillust, background_storyreplay, background_unitinfo,
        chapterstage, ui_ingame, ui_outgame, ui_page, ui_popup, atlases, mapdata, story, tutorials, textures, matchmodule,
        unit_attacker_illust, unit_attacker_sd, unit_defender_illust, unit_defender_sd,
        unit_puzzler_illust, unit_puzzler_sd, unit_supporter_illust, unit_supporter_sd,
        creature, imageguidedata, gameruledata, fx,
    }

    /// <summary>What is read out of its bundle. Art, sound and layouts were unpacked, and lie before those of the package.</summary>
    private static readonly Dictionary<Type, Func<string, byte[], object?>> BundleReaders = new()
    {
        [typeof(PuzzleMapData)] = static (name, data) => PuzzleMapReader.Read(name, Encoding.UTF8.GetString(data)),
        [typeof(ImageGuideData)] = static (_, data) => ParseData<ImageGuideData>(data),
        [typeof(GameRuleData)] = static (_, data) => ParseData<GameRuleData>(data),
    };

    /// <summary>The downloaded bundles; null until they are up to date, and in a build without any.</summary>
    public static BundleManager? Bundles { get; set; }

    public static string GetBundleName(Bundle bundle) => bundle.ToString();

    /// <summary>Makes the asset out of its bundle, on any thread; null when no bundle has it.</summary>
    private static Func<T?>? LoadFromBundle<T>(string path, Bundle bundle) where T : class
    {
        if (Bundles is null || !BundleReaders.TryGetValue(typeof(T), out var read)) return null;
        string name = Path.GetFileNameWithoutExtension(NameOf(path));
        if (Bundles.LoadObject(GetBundleName(bundle), name) is not { } data) return null;
        return () =>
        {
            try
            {
                return (T?)read(name, data);
            }
            catch (Exception fault) when (fault is PuzzleMapException or System.Text.Json.JsonException)
            {
                Log.Error($"에러 FuncName : LoadFromBundle , BundleName = {bundle} fileName = {name}: {fault.Message}");
                return null;
            }
        };
    }
}
