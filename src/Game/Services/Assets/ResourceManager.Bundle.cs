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

    public static string GetBundleName(Bundle bundle) => bundle.ToString();
}
