using Game.Features.Account;
using Game.Services.Sounds;
using Game.Shell;
using QvApiModels.Member;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Stories;

/// <summary>
/// The way of a new player: a story, a name, the first match, two battles with a hero who is lent, and the first stage of the road. Each
/// battle that is won leads back here, and whoever comes back later goes on after the last thing that was recorded.
/// </summary>
public sealed partial class FirstUserStoryScene : SceneBase
{
    private const int Story1 = 1, Story2 = 2, Story3 = 3, Story4 = 4, Story5 = 5;

    [Bind] private FirstUserStorySceneView _sceneView;
    [Bind] private FirstUserStoryPuzzle _puzzle;

    private NicknameSetupContent _nicknameSetup = null!;

    private static GameService Game => GameService.Instance;

    private static StoryManager StoryManager => Game.StoryManager;

    public override SceneId GetId() => SceneId.FirstUserStory;

    public override void OnInitialize()
    {
        SceneView = _sceneView;
        _nicknameSetup = GameObject.GetOrAdd<NicknameSetupContent>();
        _sceneView.OnInitialize(this);
    }

    public override async Task OnStartSceneAsync(int[] param)
    {
        await Game.UITextureDownload.OnInitializeAsync();
        await Wait.Frames(1);
    }

    /// <summary>When the curtain has gone.</summary>
    public override void OnCompleteScene()
    {
        if (DataManager.User.User?.State == User.STATE_REG)
        {
            Play(Story1, AskForName);
            return;
        }

        if (DataManager.Campaign.ClearedStage is { StageId: not 0 })
        {
            StartFirstStage();
            return;
        }

        if (!HasSeen(Story2) || !StoryManager.HasDoneManaStoneMatch())
        {
            PlayStory2();
            return;
        }

        switch (DataManager.PrologueBattle.CurrentStageId)
        {
            case BattleStage1Id:
                PlayBeforeBattle(Story4, static () => StartPrologueBattle(BattleStage2Id));
                break;
            case BattleStage2Id:
                StartFirstStage();
                break;
            default:
                PlayStory3();
                break;
        }
    }

    private static bool HasSeen(int groupId) =>
        MetaTableManager.StorySystemCustomRepository.Get(groupId) is not { } story || StoryManager.HasDone(story.StartTrigger, story.StartValue);

    /// <summary>The story leaves the screen before what follows it, and gives back the tune from before: so neither the name nor the first match is silent.</summary>
    private static void Play(int groupId, Action next)
    {
        SoundManager.Play_BGM("BGM_Story_Calm", 0);
        StoryManager.PlayStoryByGroupId(groupId, next, hideStoryOnFinished: true);
    }

    /// <summary>The story stays until the battle's scene takes its place: after the dawn nobody shall see the night again.</summary>
    private static void PlayBeforeBattle(int groupId, Action next) => StoryManager.PlayStoryByGroupId(groupId, next, hideStoryOnFinished: false);

    private static void PlayStory3() => PlayBeforeBattle(Story3, static () => StartPrologueBattle(BattleStage1Id));

    private void AskForName()
    {
        _nicknameSetup.SetNicknameType(NicknameType.None);
        _nicknameSetup.ActionOnPopupClose = PlayStory2;
        _nicknameSetup.OnStartContent();
    }

    private void PlayStory2() => Play(Story2, () =>
    {
        if (MetaTableManager.StorySystemCustomRepository.Get(Story2) is { } story) StoryManager.SaveStoryDone(story.StartTrigger, story.StartValue);
        _puzzle.StartContents(() =>
        {
            _puzzle.EndContents();
            StoryManager.SaveManaStoneMatch();
            PlayStory3();
        });
    });
}
