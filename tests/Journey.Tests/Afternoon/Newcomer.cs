using Game.Battle.Flow;
using Game.Battle.Units;
using Game.Board;
using Game.Features.Decks;
using Game.Features.Helpers;
using Game.Features.Heroes;
using Game.Shell;
using Game.Stories;
using Game.Stories.Lessons;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Input;
using Tests.Shared.Play;

namespace Journey.Tests.Afternoon;

/// <summary>Somebody who plays for the first time, follows every lesson, looks for good moves and uses what the game gives.</summary>
/// <param name="seed">What they overlook on the boards. What the server draws for them is up to its own dice.</param>
internal sealed partial class Newcomer(Player player, int seed)
{
    public const int TroopSize = 5;

    private const int PrologueBattles = 3;

    private readonly BoardEye _eye = new(new Random(seed));

    /// <summary>The last stage of the road that they have won.</summary>
    public static int Cleared => Game.DataManager.Campaign.ClearedStage?.StageId ?? 0;

    private static GameService Game => GameService.Instance;

    private static Popup? TopPopup
    {
        get
        {
            var above = Game.GamePopupManager.GetTopPopup();
            return above != null ? above : Game.PopupManager.GetTopPopup();
        }
    }

    public void PlayPrologue()
    {
        player.SignIn();
        player.SkipStory();
        player.TakeName("Juno");
        ReadUntil(static () => Scenes.Find<FirstUserStoryPuzzle>() is { } found && found != null && found.PlaceOf(2, 1) != default);
        player.Pass(120);
        var puzzle = Scenes.Find<FirstUserStoryPuzzle>()!;
        player.Swipe(puzzle.PlaceOf(2, 1), puzzle.PlaceOf(1, 1));
        player.Until(() => puzzle.Matched);
        for (int battle = 1; battle <= PrologueBattles; battle++)
        {
            ReadUntil(static () => Fighter.Battle != null);
            Fight(Fighter.Battle!);
        }
    }

    /// <summary>Gets ready for the next stage of the road and fights it.</summary>
    /// <returns>The stage and the troop's levels if it was lost.</returns>
    public string? PlayStage()
    {
        Arrive();
        CallHeroes();
        Train();
        player.Tap("_btnChallenge");
        player.Tap("Choose Your Troop");
        player.Until(static () => Game.PageManager.CurrentPage is DeckSetupPage { IsOpened: true });
        ChooseTroop();
        player.Tap("Battle!");
        ReadUntil(() =>
        {
            // Nobody helps a newcomer yet.
            if (ScreenSearch.Find("Start anyway?", out _) != null) player.Tap("Start");
            return Fighter.Battle != null;
        });
        var battle = Fighter.Battle!;
        Fight(battle);
        return battle.Failed ? $"{Game.DataManager.Campaign.CampaignData?.StageNum} at {string.Join('/', battle.TeamManager.GetUnits(TeamType.Card).Select(static hero => hero.Level))}" : null;
    }

    private void ReadUntil(Func<bool> condition) => player.Until(() =>
    {
        if (condition()) return true;
        if (Player.Story != null && !player.TapIfThere("_btnSkip") && !player.TapIfThere("Story")) player.Pass(Aim.FramesBetweenTaps);
        return false;
    });

    private void Fight(IngameStageManager battle) => player.Until(() =>
    {
        if (battle.Ended) return true;
        if (Scenes.Find<TutorialCover>() != null)
        {
            player.FollowLesson();
            return battle.Ended;
        }

        if (!battle.Touchable || !battle.Match3GameSystem.IsInputOpen) return false;
        Fighter.ReadGuide();
        if (battle.TeamManager.GetAliveUnits(TeamType.Card).Find(static hero => hero.CanUse(ActiveSkillType.Mana, out _, out _)) is { } ready)
        {
            ready.UseSkill(ActiveSkillType.Mana);
            player.Pass(30);
        }
        else if (_eye.Choose(battle) is var (from, to))
        {
            // A finger that stays where it is taps.
            var board = (QVClientPuzzleSystem)battle.Match3GameSystem;
            player.Swipe(board.GetBlockCoordPos(from.x, from.y), board.GetBlockCoordPos(to.x, to.y));
            player.Pass(Aim.FramesBetweenTaps);
        }

        return battle.Ended;
    });

    /// <summary>Follows every lesson to where it leads, and comes back to the road when nothing comes by itself any more.</summary>
    private void Arrive()
    {
        const int LongEnough = 60;
        int still = 0;
        player.Until(() =>
        {
            player.Pass(2);
            bool isBusy = TouchBlock.Reasons.Any() || Game.SceneController.IsBusy || Player.Story != null || Scenes.Find<TutorialCover>() != null || TopPopup != null;
            still = isBusy || !Player.IsInTown ? 0 : still + 1;
            if (Player.IsInTown && Scenes.Find<TutorialCover>() != null) player.FollowLesson();
            else if (Player.Story != null) player.SkipStory();

            // A result that has been left already would lead to the town once more, and the lesson there would be lost.
            else if (TopPopup is { } popup && !Game.SceneController.IsBusy) PutAway(popup);
            else if (still > LongEnough && ScreenSearch.Find("_btnChallenge", out _) != null) return true;
            else if (still > LongEnough) PressBack();
            return false;
        });
    }

    /// <summary>Most go with the back key; some who introduce themselves want a tap.</summary>
    private void PutAway(Popup popup)
    {
        if (popup is CommonUnitAppearSpeech) player.TapIfThere("FirstWordsOk");
        else if (popup is CommonHelperInfoPopup) _ = player.TapIfThere("_btnSkip") || player.TapIfThere("_btnClose");
        else popup.OnClick_Escape();
        player.Pass(30);
    }

    private void PressBack()
    {
        InputFeed.KeyDown(Key.Back);
        player.Pass(1);
        InputFeed.KeyUp(Key.Back);
        player.Pass(30);
    }
}
