using System.Collections;
using System.Globalization;
using Game.Lobby;
using Game.Requests;
using Game.Services.Network;
using Game.Shell;
using Game.Stories;
using Game.Stories.Lessons;
using QvApiModels.Campaign;
using QvApiModels.ErrorCodes;
using QvApiModels.Member;
using QvEngine;
using QvEngine.Input;
using QvEngine.Routines;
using QvEngine.Storage;
using QvMetaTable.Defines;
using QvSdk;
using TowerApi = QvApiModels.ChallengeTower;

namespace Showings;

/// <summary>
/// The whole game as somebody has it who has won some stages. It taps its way from the title to the town; the first story and its battles are
/// passed over by the calls that they would make.
/// </summary>
public sealed class TownStage : Component
{
    private const string Opened = "town", Newcomer = "Juno", Trial = "Scenes/DummyIngameScene", TowerTrial = Trial + ":tower";
    private const int TroopSize = 5;

    /// <summary>So many that the tower is open and a helper has come.</summary>
    private const int StagesBeforeTrial = 14;

    /// <summary>Long enough for any stage of the road.</summary>
    private static readonly TimeSpan BattleTime = TimeSpan.FromSeconds(10);

    private static readonly string[] WayIn = ["_txtTouchToScreen", "_guest", "_btnConfirm"];

    /// <summary>Whether the town stands on the screen, or the first story for whoever shall have won nothing.</summary>
    public static bool IsThere(int stages) => GameService.Instance.SceneController is { IsBusy: false } scenes
        && (scenes.GetCurScene() is LobbyScene || (stages == 0 && scenes.GetCurScene() is FirstUserStoryScene));

    /// <summary>Whether the scene was asked for that stands in for a battle. It needs somebody who has signed in.</summary>
    public static bool IsTrial(string? name) => name is Trial or TowerTrial;

    public static bool IsTowerTrial(string? name) => name == TowerTrial;

    /// <summary>Reads "town", or "town:12" for somebody who has won twelve stages. Null for anything else.</summary>
    public static int? ReadStages(string? name) => (name ?? "").Split(':') switch
    {
        [Trial, ..] => IsTrial(name) ? StagesBeforeTrial : null,
        [Opened] => 1,
        [Opened, var count] when int.TryParse(count, CultureInfo.InvariantCulture, out int stages) && stages >= 0 => stages,
        _ => null,
    };

    public static void Open(int stages)
    {
        Preferences.SetString("AgreePolicy", bool.TrueString);
        Preferences.SetInt("ALREADY_SHOWED_PROLOGUE", 1);
        GameStart.Open();
        var guide = new GameObject("Guide");
        guide.KeepAcrossScenes();
        var stage = guide.Add<TownStage>();
        stage.StartRoutine(stage.GoToTown(stages));
    }

    /// <summary>Wins the next stages of the road with the strongest heroes, up to the one with this number, or as far as the lunches last.</summary>
    public static async Task WinStages(int count)
    {
        var (client, data) = (GameService.Instance.NetworkHandler.Client!, GameService.Instance.DataManager);
        Preferences.SetInt(LobbyScene.NoticeKey, 1);
        if (data.User.User!.State == User.STATE_REG) await Register(client);
        var (deck, heroes) = GatherTroop();
        foreach (var stage in GameService.Instance.MetaTableManager.CampaignRepository.GetValues().OrderBy(static stage => stage.Id).Take(count))
        {
            if (stage.Id <= data.Campaign.ClearedStage?.StageId) continue;
            await client.Campaign.PrepareStageAsync(deck, heroes, stage.Id, NetworkHandler.TransactionId);
            if (ServerLink.PassTime is { } pass) pass(BattleTime);
            else await Task.Delay(BattleTime);
            await client.Campaign.ClearStageAsync(deck, stage.Id, NetworkHandler.TransactionId);
        }
    }

    /// <summary>Sets off for the next stage, or the tower's first floor, but to the scene that stands in for its battle.</summary>
    public static async Task OpenTrial(bool isTower = false)
    {
        var (client, data) = (GameService.Instance.NetworkHandler.Client!, GameService.Instance.DataManager);
        var (deck, heroes) = GatherTroop();
        var stage = GameService.Instance.MetaTableManager.CampaignRepository.GetValues().OrderBy(static stage => stage.Id).First(stage => stage.Id > (data.Campaign.ClearedStage?.StageId ?? 0));
        data.Campaign.CampaignData = stage;
        data.Campaign.CurrentDeck = new DeckUpdateRequest { Deck = deck, HeroMetaIds = heroes };
        data.GameMode.ResetCampaignMode();
        data.Helper.SetSelectedHelper(data.Helper.Helpers.Keys.FirstOrDefault());
        if (isTower)
        {
            int floor = GameService.Instance.MetaTableManager.TowerRepository.GetValues()[0].Id;
            var troop = new TowerApi.Deck { HeroIds = deck.HeroIds };
            data.ChallengeTower.SetTowerDataToPlay(floor);
            data.ChallengeTower.CurrentDeck = new TowerApi.DeckUpdateRequest { Deck = troop, HeroMetaIds = heroes };
            data.GameMode.SetGameMode(GameMode.Challenge_Tower);
            await client.ChallengeTower.PrepareAsync(troop, heroes, floor);
        }
        else
        {
            await client.Campaign.PrepareStageAsync(deck, heroes, stage.Id, NetworkHandler.TransactionId);
        }

        ServerLink.PassTime?.Invoke(BattleTime);
        GameService.Instance.SceneController.OpenScene(SceneId.DUMMY_INGAME);
    }

    /// <summary>The player wants no lesson now.</summary>
    public static void SkipLesson()
    {
        var lesson = Scenes.Find<OutGameTutorialPlayer>();
        if (lesson != null) lesson.OnClickSkip();
    }

    /// <summary>On a server that others use, too, the name may be taken.</summary>
    private static async Task Register(QvClient client)
    {
        for (int number = 1; ; number++)
        {
            string name = number == 1 ? Newcomer : $"{Newcomer}{number}";
            try
            {
                await client.Member.RegisterAsync(name, 0);
                GameService.Instance.PlatformService.IsNameless = false;
                Preferences.Save();
                return;
            }
            catch (QvApiException refusal) when (refusal.ResultCode == QvErrorCode.ECM_DUPLICATED_NICKNAME)
            {
                Log.Info($"There is a {name} already.");
            }
        }
    }

    private static (Deck Deck, List<int> Heroes) GatherTroop()
    {
        var heroes = GameService.Instance.DataManager.Hero;
        var troop = heroes.GetHighestPowers(TroopSize).Powers.Keys.Select(heroes.GetHeroInventoryUnit).ToList();
        return (new Deck { HeroIds = troop.ConvertAll(static hero => hero!.Id) }, troop.ConvertAll(static hero => hero!.UnitMetaId));
    }

    private IEnumerator GoToTown(int stages)
    {
        while (!IsThere(stages))
        {
            yield return Wait.Frames(10);
            if (stages > 0 && GameService.Instance.SceneController is { IsBusy: false } scenes && scenes.GetCurScene() is FirstUserStoryScene)
            {
                var winning = WinStages(stages);
                yield return Wait.Until(() => winning.IsCompleted);
                if (winning.Exception is { } fault) Log.Error("The way to town", fault.GetBaseException());
                GameService.Instance.Restart();
                yield return Wait.Frames(10);
            }

            foreach (string key in WayIn)
            {
                var found = ScreenSearch.Find(key, out _);
                if (found == null) continue;
                var place = found.Transform.ToWorld(found.Transform.Rect.Center);
                InputFeed.TouchDown(0, place);
                yield return null;
                InputFeed.TouchUp(0, place);
                break;
            }
        }

        yield return Wait.Frames(10);
        SkipLesson();
        GameObject.Destroy();
    }
}
