using QvMetaTable.Custom;
using static Game.Data.AdventDataManager;
using static QvMetaTable.Tables.Client.StorySystemData;

namespace Game.Stories;

/// <content>Stories on the road and at the parade. All answer whether one has begun.</content>
public sealed partial class StoryManager
{
    /// <summary>The opening of a chapter, before its first stage.</summary>
    public bool CheckAndPlayChapterStartStory(int chapter, int stage, Action? onFinishedStory)
    {
        if (chapter <= 0 || stage != 1 || HasDone(StartType.ChapterStart, chapter)) return PlayNone(onFinishedStory);
        if (IsRepeating) return false;
        var story = Find(StartType.ChapterStart, chapter);
        return Play(story, onFinishedStory, view =>
        {
            view.Hide(story!.GroupId);
            onFinishedStory?.Invoke();
            SaveStoryDone(story.StartTrigger, story.StartValue);
        });
    }

    /// <summary>What goes before a battle of the road. It stays on the screen until the battle's scene takes its place.</summary>
    public bool CheckAndPlayStageStartStory(int campaignStageId, Action? onFinishedStory)
    {
        if (campaignStageId < 1 || IsInLesson || IsRepeating || HasDone(StartType.StageStart, campaignStageId)) return PlayNone(onFinishedStory);
        var story = Find(StartType.StageStart, campaignStageId);
        return Play(story, onFinishedStory, _ =>
        {
            onFinishedStory?.Invoke();
            SaveStoryDone(story!.StartTrigger, story.StartValue);
        });
    }

    /// <summary>Whether a story that the player has not been told goes before a battle of the road: its own, or the opening of its chapter.</summary>
    public bool IsStageStoryDue(int campaignStageId) => IsDue(StartType.StageStart, campaignStageId)
        || (Game.MetaTableManager.CampaignRepository.Get(campaignStageId) is { Stage: 1 } first && IsDue(StartType.ChapterStart, first.Chapter));

    /// <summary>What goes before a battle of the parade.</summary>
    public bool CheckAndPlayAdventFieldStageStartStory(int lobbyId, AttackType type, int currentStageId, Action? onFinishedStory)
    {
        var tables = Game.MetaTableManager;
        int stageId = type switch
        {
            AttackType.Field => currentStageId,
            AttackType.Raid => tables.AdventLobbyRepository.Get(lobbyId) is { } lobby ? tables.AdventFieldRepository.GetRaidData(lobby.OperationGroupNum)?.Id ?? 0 : 0,
            _ => throw new ArgumentException(type.ToString(), nameof(type)),
        };
        if (stageId <= 0 || IsInLesson || tables.AdventFieldRepository.Get(stageId) is not { StageStartStory: > 0 and var groupId }) return PlayNone(onFinishedStory);
        return Play(tables.StorySystemCustomRepository.Get(groupId), onFinishedStory, _ => onFinishedStory?.Invoke());
    }

    /// <summary>What follows the fall of a parade's boss.</summary>
    public bool PlayAdventBossClearStory(int adventLobbyId, Action? onFinishedStory) =>
        adventLobbyId < 1 || IsInLesson ? PlayNone(onFinishedStory) : PlayOver(Find(StartType.AdventBossClear, adventLobbyId), onFinishedStory);

    /// <summary>What a boss of the parade says in the middle of the battle, which waits for it.</summary>
    public bool PlayAdventRaidPhaseChangeStoryByGroupId(int storyGroupId, Action? nextAction) =>
        PlayOver(Game.MetaTableManager.StorySystemCustomRepository.Get(storyGroupId), nextAction);

    /// <summary>Battles in a row wait for nobody: a story on their way stays for a time when somebody reads it.</summary>
    private static bool IsRepeating => Game.RepeatBattleService.IsRepeatRunning;

    private bool IsDue(StartType type, int value) => !HasDone(type, value) && Find(type, value) != null;

    private static bool IsInLesson => Game.TutorialManager.IsPlaying(TutorialType.OutGame);

    private bool PlayOver(StorySystemGroupPlayData? story, Action? next) => Play(story, next, view =>
    {
        next?.Invoke();
        view.Hide(story!.GroupId);
    });
}
