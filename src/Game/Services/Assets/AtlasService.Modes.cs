/*
 * Names and finds the pictures of rankings, leagues, shops, guilds, advents, packages and event
 * missions. Most methods add a lowered enum name or a given text to a fixed prefix, so renaming an
 * enum member changes which sprite is sought. Ranks are the exception: IsOnPodium decides whether
 * a rank has a picture of its own, and each method treats the rest in its own way.
 */
using QvEngine.Drawing;
using QvMetaTable.Defines;
using LeagueApi = QvApiModels.League;

namespace Game.Services.Assets;

/// <summary>Ranks, leagues, shops, guilds and events.</summary>
public sealed partial class AtlasService
{
    public const string EventMissionResourceFormat = "event_mission_{0}";
    /// <summary>
    /// One character for each ground, used as the end of a sprite name; the length also sets how
    /// often the grounds repeat.
    /// </summary>
    private const string TournamentGrounds = "prgb";

    public Sprite? GetRankListBg(long rank) => GetCommon(IsOnPodium(rank) ? $"common_list_rank_{rank}" : "common_list_bg");

    /// <summary>
    /// Every rank outside 1 to 3 shares mark 4, so rank 57 gives common_rank_mark_4, and so does
    /// rank 0.
    /// </summary>
    public Sprite? GetRankMark(long rank) => GetCommon($"common_rank_mark_{(IsOnPodium(rank) ? rank : 4)}");

    /// <summary>
    /// The rank goes into the name as it is, without the shared mark 4, so a rank without a sprite
    /// gives null.
    /// </summary>
    public Sprite? GetRankMark(int rank, bool isSmall) => GetCommon($"common_rank_mark_{rank}{(isSmall ? "_s" : "")}");

    public Sprite? GetRankMarkBig(long rank) => IsOnPodium(rank) ? GetCommon($"common_rank_mark_{rank}_big") : null;

    public Sprite? GetLeagueBox(LeagueApi.LeagueType league) => Get(AtlasType.LeagueSprite, "league_box_" + league.LowerName());

    public Sprite? GetLeagueOpenedBox(LeagueApi.LeagueType league) => Get(AtlasType.LeagueSprite, "league_reward_box_open_" + league.LowerName());

    public Sprite? GetLeagueRankMark(LeagueApi.LeagueType league) => Get(AtlasType.LeagueSprite, "league_rank_" + league.LowerName());

    public Sprite? GetLeagueRankMark(LeagueApi.SeasonRecordType record) => Get(AtlasType.LeagueSprite, "league_rank_" + record.LowerName());

    public Sprite? GetLeagueScoreImage(int number) => Get(AtlasType.LeagueSprite, $"league_score{number}");

    /// <summary>
    /// The index wraps round the four grounds: 5 % 4 is 1, which gives league_tournament_bg_r. A
    /// negative index is refused first, since its remainder could be negative and fall outside the
    /// string.
    /// </summary>
    public Sprite? GetTopHonorParticipantBg(int playerIndex) =>
        playerIndex < 0 ? null : Get(AtlasType.LeagueSprite, $"league_tournament_bg_{TournamentGrounds[playerIndex % TournamentGrounds.Length]}");

    /// <summary>
    /// The normal shop's sign is shop_sign_shop, so its enum name cannot be used.
    /// </summary>
    public Sprite? GetShopSign(ShopType shop) => Get(AtlasType.ShopDynamicSprite, "shop_sign_" + (shop == ShopType.Normal ? "shop" : shop.LowerName()));

    public Sprite? GetGuildMemberGrade(GuildMemberType member) => GetCommon("common_i_guild_" + member.LowerName());

    public Sprite? GetGuildMemberGrade(QvApiModels.Guild.Enums.GuildUserGrade grade) => GetCommon("common_i_guild_" + grade.LowerName());

    public Sprite? GetGuildRaidDifficulty(GuildRaidDifficulty difficulty) => GetCommon("common_difficulty_stamp_" + difficulty.LowerName());

    public Sprite? GetAdventDifficulty(AdventDifficulty difficulty) => GetAdvent("advent_difficulty_" + difficulty.LowerName());

    public Sprite? GetAdventTier(AdventTierType tier) => GetAdvent("advent_tier_type_" + tier.LowerName());

    public Sprite? GetPackageShopSubCategoryByTableId(string name, bool isSelected) =>
        Get(AtlasType.Packageshop, $"packageshop_sub_category_{name}_{(isSelected ? "selected" : "deselected")}");

    public Sprite? GetPackageShopCellItem(string name) => Get(AtlasType.Packageshop, "packageshop_page_" + name);

    public Sprite? GetEventMissionResource(string name) => GetEvent(Fill(EventMissionResourceFormat, name));

    private static bool IsOnPodium(long rank) => rank is >= 1 and <= 3;
}
