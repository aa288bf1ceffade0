using Game.Battle.Repeat;
using Game.Features.Advent.Shops;
using Game.Features.Advent;
using Game.Features.Islands;
using Game.Features.Tower;
using Game.Features.Leagues;
using Game.Shell;
using Game.Ui.Pages;
using QvMetaTable.Defines;

namespace Game.Lobby.Outside;

/// <summary>The land outside the town, and the ways to what stands there.</summary>
public sealed class OutsideContent : PlaceContent
{
    private static ChallengeTowerContent Tower => OfScene<ChallengeTowerContent>();

    private static SkyIslandContent Islands => OfScene<SkyIslandContent>();

    /// <summary>Whether the land asks anew what is left to play with. Off when the player only passes through.</summary>
    public bool IsCheckContentProgress { get; set; } = true;

    protected override PageId Place => PageId.Outside;

    public override void OnStartContent() => PageManager.OpenPage(PageId.Outside, page => ((OutsidePage)page).OnInitialize(this));

    public override void OnEnablePage(bool value)
    {
        base.OnEnablePage(value);
        if (!value) IsCheckContentProgress = true;
    }

    /// <summary>To the place from which a battle was begun, and on from there.</summary>
    /// <param name="stageId">The stage that was fought; 0 opens the mode's own page.</param>
    public Task GoBackTo(GameMode mode, NextActionInLobby action, int stageId) => mode switch
    {
        _ when action is NextActionInLobby.RepeatBattleMode => GoOnRepeating(mode, stageId),
        GameMode.LeagueWar when IsBack(action) => OnStartLeagueLobbyAsync(),
        GameMode.Advent when IsBack(action) => OnStartAdventFieldAsync(),
        GameMode.TopHonorLeague or GameMode.TopHonorTournament when IsBack(action) => OnStartTopHonorAsync(),
        GameMode.Challenge_Tower when action is NextActionInLobby.ToContent => Tower.OnStartContentTargetAsync(stageId),
        GameMode.Challenge_Tower when action is NextActionInLobby.NextStage or NextActionInLobby.SameStage => Tower.OnStartContentWithInfoAsync(stageId),
        GameMode.Sky_Island when action is NextActionInLobby.ToContent => Islands.OnStartContentAsync(),
        GameMode.Sky_Island when action is NextActionInLobby.NextStage => Islands.OnStartConentJumpToStageAsync(),
        GameMode.Sky_Island when action is NextActionInLobby.SameStage => Islands.OnStartConentJumpToStageAsyncOnRetry(stageId),
        _ => Task.CompletedTask,
    };

    public Task OnStartChallengeTowerAsync() => Tower.OnStartContentAsync();

    /// <summary>To the choice between the league and the battles for honour.</summary>
    public Task OnStartLeagueSelectAsync() => OfScene<LeagueSelectContent>().OnReqSelect();

    public Task OnStartLeagueLobbyAsync() => OfScene<LeagueSelectContent>().OnStartLeagueLobbyAsync();

    public Task OnStartTopHonorAsync() => OfScene<LeagueSelectContent>().OnStartTopHonorAsync();

    /// <param name="adventLobbyId">The parade to show; 0, or one that nobody knows, for the current one.</param>
    public async Task OnStartAdventAsync(int adventLobbyId)
    {
        if (await AdventContent.LoadLobbiesAsync()) await OfScene<AdventContent>().OnStartAdventAsync(adventLobbyId);
    }

    /// <summary>Back to the march from one of its battles.</summary>
    public async Task OnStartAdventFieldAsync()
    {
        if (await AdventContent.LoadLobbiesAsync()) await OfScene<AdventContent>().OnStartAdventFieldAsync();
    }

    public Task OnStartAdventShop() => OfScene<AdventShopContent>().OnReqAdventShop();

    public Task OnStartSkyIslandAsync() => Islands.OnStartContentAsync();

    /// <summary>The next one of several battles in a row. A run that was stopped on the way here leads back like any other battle.</summary>
    private async Task GoOnRepeating(GameMode mode, int stageId)
    {
        var repeat = GameService.Instance.RepeatBattleService;
        if (!repeat.IsRepeatRunning || !repeat.KeepPlay) await GoBackTo(mode, NextActionInLobby.ToContent, stageId);
        else if (!await (mode == GameMode.Sky_Island ? Islands.StartSkyIslandStageRepeatMode(stageId) : Tower.StartChallengeTowerRepeatMode(stageId)))
            repeat.Stop(RepeatStop.StageGone);
    }

    private static bool IsBack(NextActionInLobby action) => action is NextActionInLobby.ToContent or NextActionInLobby.NextStage;
}
