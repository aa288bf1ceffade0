/*
 * Links the guild, raid and war popups to actions that lay out example data and then call the
 * game's own opening methods. ExamplePlayer supplies the figures; its FillRaid returns the raid
 * content, so the raid entries chain their popup straight onto it, with isOver set for the two
 * results. Member management and joining requests both go through Manage and differ in the kind
 * alone. Manage writes to the player's shared guild data, which entries opened later then see.
 */
using Game.Features.Decks;
using Game.Features.GuildRaids;
using Game.Features.Guilds;
using Game.Features.GuildWars;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Guild;
using QvApiModels.Guild.Enums;
using QvApiModels.Guild.War;
using static Game.Data.GuildDataManager;

namespace Showings.Interface;

/// <content>The guild's popups.</content>
public static partial class PopupExamples
{
    private static Dictionary<PopupId, Action<PopupManager>> Guilds() => new()
    {
        [PopupId.GuildCreate] = static _ => GuildCreateJoinContent.OnCreatePopup(),
        [PopupId.GuildSelectMark] = static _ =>
        {
            // The order matters: the guild is handed over, the content is started with it, and
            // only then is the mark picker opened on top.
            ContentBase.OfScene<GuildCreateContent>().SetData(ExamplePlayer.Guild);
            ContentBase.OfScene<GuildCreateContent>().OnStartContent();
            ContentBase.OfScene<GuildCreateContent>().OnSelectMark();
        },
        [PopupId.GuildInfo] = static _ =>
        {
            var info = ContentBase.OfScene<GuildInfoContent>();
            // The content expects a response object, so one is built here from the example guild
            // and its members instead of being requested.
            info.SetData(new GetGuildResponse { Guild = ExamplePlayer.Guild, Users = ExamplePlayer.GuildUsers }, GuildInfoContentBase.PopupOpenType.Create);
            info.OnStartContent();
        },
        [PopupId.GuildMemberManagement] = static _ => Manage(GuildManagementType.MemberManagement),
        [PopupId.GuildRequestJoining] = static _ => Manage(GuildManagementType.RequestJoining),
        [PopupId.GuildNotice] = static _ => ContentBase.OfScene<GuildNoticeContent>().OnStartContent(),
        [PopupId.GuildMessageConfirm] = static popups => popups.OpenGuildMessagePopup(RowExamples.MarkId(14), "Welcome to Lantern Lodge!"),
        [PopupId.GuildRaidInfo] = static _ => ExamplePlayer.FillRaid().OnBossInfo(),
        [PopupId.GuildRaidReward] = static _ => ExamplePlayer.FillRaid().OnReward(),
        [PopupId.GuildRaidContribution] = static _ => ExamplePlayer.FillRaid().OnContribution(),
        [PopupId.GuildRaidResult] = static _ => ExamplePlayer.FillRaid(isOver: true).OnResult(),
        [PopupId.GuildRaidResultConfirm] = static _ => GuildRaidContent.ShowResult(ExamplePlayer.FillRaid(isOver: true).Data.Raid, UIUtils.GetRewardList(Spoils)),
        [PopupId.GuildWarRecord] = static _ => GuildWarContent.ShowRecord(ExamplePlayer.WarRecord),
        [PopupId.GuildWarVictoryPointsRank] = static _ =>
        {
            // Puts the war into its DuringWar state before the ranks are shown; the points
            // themselves are passed in directly.
            ExamplePlayer.FillWar(WarState.DuringWar);
            GuildWarBattleFieldContent.ShowRanks(ExamplePlayer.WarPoints);
        },
        [PopupId.GuildWarParticipationRecord] = static _ => GuildWarBattleFieldContent.ShowParticipation(ExamplePlayer.WarLog),
        [PopupId.GuildWarResult] = static _ => GuildWarContent.ShowResult(ExamplePlayer.WarResult(true)),
        [PopupId.GuildWarRewardInfo] = static _ => GuildWarContent.ShowRewardInfo(ExamplePlayer.WarResult(true)),
        [PopupId.GuildWarReward] = static _ => GuildWarContent.OnRewardPopup(),
        [PopupId.GuildWarDefenseInfo] = static _ => WarExamples.ShowDefence(isOwn: false),
        [PopupId.GuildDuelFieldType] = static _ => ContentBase.OfScene<DeckSetupContent>().OpenGuildDuelFieldTypePopup(static () => { }),
        [PopupId.GuildRanking] = static _ => GuildContent.OnRankingPopup(),
    };

    /// <summary>
    /// Needs GuildAndUser to be filled already: the ! only quiets the compiler, and a null there
    /// would throw at the assignment.
    /// </summary>
    private static void Manage(GuildManagementType type)
    {
        // Set before the content starts, so that it opens for a manager. The grade is not put back
        // afterwards and stays MANAGER in the shared data.
        GameService.Instance.DataManager.Guild.GuildAndUser!.GuildUserGrade = GuildUserGrade.MANAGER;
        var management = ContentBase.OfScene<GuildMemberManagementContent>();
        management.SetData(type);
        management.OnStartContent();
    }
}
