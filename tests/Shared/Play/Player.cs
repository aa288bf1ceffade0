using System.Diagnostics;
using System.Numerics;
using Game.Features.Decks;
using Game.Features.Events;
using Game.Features.GuildRaids;
using Game.Features.Heroes;
using Game.Features.Notices;
using Game.Features.Review;
using Game.Features.Shops.Packages;
using Game.Lobby;
using Game.Shell;
using Game.Stories;
using Game.Stories.Lessons;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Input;
using Showings;

namespace Tests.Shared.Play;

/// <summary>Plays by what stands on the screen, as a player would. Frames pass only while something is waited for.</summary>
/// <param name="afterFrame">Keeps a pace, or measures.</param>
internal sealed class Player(Action? afterFrame = null)
{
    public static bool IsInTown => GameService.Instance.SceneController is { IsBusy: false } scenes && scenes.GetCurScene() is LobbyScene;

    /// <summary>Everything that a new player is asked, from the title up to the town. The first battles are won by calls alone, then the game starts again.</summary>
    public void BecomePlayer(string name)
    {
        SignIn();
        SkipStory();
        TakeName(name);
        var winning = TownStage.WinStages(1);
        Until(() => winning.IsCompletedSuccessfully);
        GameService.Instance.Restart();
        Tap("Tap to begin");
        Until(static () => IsInTown);
        Pass(10);
        TownStage.SkipLesson();
        Pass(1);
    }

    /// <summary>From the title to the first page of the first story.</summary>
    public void SignIn()
    {
        Tap("Tap to begin");
        if (!GameService.Instance.PlatformService.IsAgreePolicy())
        {
            Tap("Agree to all");
            Tap("Start");
        }

        Tap("Sign in: Guest");
        Tap("Play as Guest");
    }

    /// <summary>Passes over a story and reads its last line.</summary>
    public void SkipStory()
    {
        Until(static () => Story != null);
        int story = Story!.CurrentStoryGroupId;
        while (Story is { } view && view.CurrentStoryGroupId == story)
        {
            if (!TapIfThere("_btnSkip") && !TapIfThere("Story")) Pass(Aim.FramesBetweenTaps);
        }
    }

    public void TakeName(string name)
    {
        GiveName(name);
        Until(static () => Story != null);
    }

    /// <summary>Types the name and says that it is right.</summary>
    public void GiveName(string name)
    {
        Tap("_inputNickname");
        InputFeed.Text(name);
        Tap("OK");
        Until(() => ScreenSearch.Find($"Shall the town call you {name}?", out _) != null);
        Tap("OK");
    }

    /// <summary>Taps what has this name or says this, as soon as a finger can reach it.</summary>
    public void Tap(string what)
    {
        var aim = new Aim(what);
        Until(
            () =>
            {
                if (aim.IsSteady()) return true;
                if (aim.IsCovered) CloseWhatCame();
                return false;
            },
            () => aim.Problem);
        Touch(aim.Place);
    }

    /// <summary>Taps what may go by itself, such as the key of a story that ends, without waiting for it. False: it is not there.</summary>
    public bool TapIfThere(string what)
    {
        var found = ScreenSearch.Find(what, out _);
        if (found == null) return false;
        Touch(found.Transform.ToWorld(found.Transform.Rect.Center));
        Pass(Aim.FramesBetweenTaps);
        return true;
    }

    /// <summary>On the troop's page: the strongest who are free take the places that are.</summary>
    public void ChooseTroop()
    {
        Until(static () => GameService.Instance.PageManager.CurrentPage is DeckSetupPage { IsOpened: true });
        var deck = ContentBase.OfScene<DeckSetupContent>();
        foreach (var hero in deck.HeroListItemDatas.Where(static hero => !hero.IsGrayScale()).OrderByDescending(static hero => hero.HeroListItemData.Power))
            if (deck.SelectedSlotIndex >= 0 && !deck.IsHeroInDeck(hero.HeroId)) deck.ToggleHero(hero.HeroId);
    }

    /// <summary>In one frame, so that nothing can come between finger and key: what opens under a finger takes its click.</summary>
    private void Touch(Vector2 place)
    {
        InputFeed.TouchDown(0, place);
        InputFeed.TouchUp(0, place);
        Pass(2);
    }

    /// <summary>
    /// The notice board, the day's events, offers, a raid's end, and guests or gifts of an earlier visit come by themselves whenever the server has answered,
    /// so that no number of quiet frames tells that all were there. Returns whether there was nothing to close.
    /// </summary>
    public static bool CloseWhatCame()
    {
        var top = GameService.Instance.PopupManager.GetTopPopup();
        bool cameByItself = top is NoticeV2Popup or EventBannerPopup or ReviewPopup or PackageshopTriggerPopup or CommonUnitInfoPopup or CommonRewardPopup or GuildRaidResultConfirmPopup;
        if (cameByItself && top!.IsOpened) top.OnClick_Escape();
        return !cameByItself;
    }

    /// <summary>For somebody who knows the town: its lesson would lie over whatever is opened next.</summary>
    public void ArriveInTown()
    {
        Until(static () => IsInTown && GameService.Instance.PageManager.CurrentPage != null);
        ClearScreen();
    }

    /// <summary>Closes what has come by itself on arrival in the town. What comes later is closed when it lies over what is tapped.</summary>
    public void ClearScreen()
    {
        Pass(60);
        TownStage.SkipLesson();
        for (int still = 0; still < 60; still++)
        {
            if (GameService.Instance.PopupManager.GetTopPopup() is { IsOpened: true } popup) (still, _) = (0, popup.OnClick_Escape());
            Pass(2);
        }
    }

    /// <summary>Waits for a lesson and does what it wants, up to its end.</summary>
    /// <param name="atHand">Runs with the place of each hand before it is followed.</param>
    public void FollowLesson(Action<Vector2>? atHand = null)
    {
        Until(static () => Scenes.Find<TutorialCover>() != null);
        Until(() =>
        {
            var cover = Scenes.Find<TutorialCover>();
            if (cover != null) FollowStep(cover, atHand);
            Pass(20);
            return GameService.Instance.TutorialManager.IsPlaying(TutorialType.None);
        });
    }

    /// <summary>Reads on, taps where the hand points, or draws a block as the hand does.</summary>
    private void FollowStep(TutorialCover cover, Action<Vector2>? atHand)
    {
        var hands = cover.GameObject.Children.ToArray().Where(static child => child.ActiveSelf && child.Get<ClipPlayer>() != null).ToList();
        if (hands.Count == 0)
        {
            Swipe(default, default);
            return;
        }

        var place = hands[0].Transform.Position;
        atHand?.Invoke(place);
        var drawn = hands[0].Find("way");
        var way = drawn == null ? default : Vector2.Transform(new(0, 98), Matrix3x2.CreateRotation(drawn.Transform.Rotation * MathF.PI / 180));
        Swipe(place, place + way);
    }

    /// <summary>Draws a finger from one place to another.</summary>
    public void Swipe(Vector2 from, Vector2 to)
    {
        const int Steps = 6;
        InputFeed.TouchDown(0, from);
        for (int i = 1; i <= Steps; i++)
        {
            Pass(1);
            InputFeed.TouchMove(0, Vector2.Lerp(from, to, i / (float)Steps));
        }

        Pass(1);
        InputFeed.TouchUp(0, to);
        Pass(1);
    }

    public void Pass(int frames)
    {
        for (; frames > 0; frames--)
        {
            FrameLoop.Step();
            ForwardClock.Follow();
            afterFrame?.Invoke();
        }
    }

    public void Until(Func<bool> condition, Func<string>? problem = null)
    {
        long start = Stopwatch.GetTimestamp();
        while (!condition())
        {
            if (Stopwatch.GetElapsedTime(start) > Patience.Long) throw new TimeoutException($"Nothing came. {problem?.Invoke()}\nOn the screen: {string.Join(" | ", Texts())}");
            Pass(1);
            // Frames fly by while the server thinks, and somebody who seems to sleep has to wipe the screen first.
            if (GameService.Instance.EchoScreenManager is { } sleep && sleep != null) sleep.Clear();
            Thread.Yield();
        }
    }

    /// <summary>The story that is told now, if any.</summary>
    public static StoryView? Story => Scenes.Find<StoryView>() is { } view && view != null && view.IsActiveAndEnabled && view.CurrentStoryGroupId > 0 ? view : null;

    /// <summary>All that can be read now.</summary>
    public static IEnumerable<string> Texts()
    {
        var texts = new List<Text>();
        foreach (var scene in Scenes.Loaded)
            foreach (var root in scene.Roots) root.GetAllInChildren(texts);
        return texts.Where(static text => text.IsActiveAndEnabled && text.Value.Length > 0).Select(static text => text.Value);
    }
}
