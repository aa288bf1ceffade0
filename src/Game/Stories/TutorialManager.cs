using System.Globalization;
using Game.Battle.Repeat;
using Game.Lobby;
using Game.Services.Assets;
using Game.Shell;
using Game.Stories.Lessons;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Storage;
using QvMetaTable.Tables;

namespace Game.Stories;

/// <summary>
/// Starts lessons and knows whether one goes on. A lesson belongs to a stage: one in its battle, one in town when it has been won. What it
/// holds still is let go when its player is gone, however that came.
/// </summary>
public sealed class TutorialManager : Component
{
    private const string PlayerFolder = "BuiltIn/UI/Tutorial/";
    private const int PrologueStage1 = 2210000, PrologueStage2 = 2210001;

    private TutorialType _runningType;
    private Component? _player;

    /// <summary>A lesson in town is over, and the player may go where they like again.</summary>
    public event Action? EndedInTown;

    private static GameService Game => GameService.Instance;

    /// <summary>The lessons in battle that were read or skipped. Whoever tries a stage again knows them.</summary>
    private static string FiredIngameTutorialKey => $"FiredIngameTutorial_{Game.DataManager.User.UserId}";

    /// <summary>The lessons in town that were started.</summary>
    private static string FiredOutgameTutorialKey => $"FiredOutgameTutorial_{Game.DataManager.User.UserId}";

    /// <summary>The lessons in town that have to wait for another visit, the oldest first.</summary>
    private static string PutOffOutgameTutorialsKey => $"PutOffOutgameTutorials_{Game.DataManager.User.UserId}";

    /// <summary>After a restart no lesson goes on.</summary>
    public void OnInitialize() => Stop();

    public bool IsPlaying(TutorialType type) => type == _runningType;

    /// <summary>Whether a lesson of this kind belongs to a stage, and which. One in battle does so until the player knows it.</summary>
    public (bool IsInvokable, int TutorialId) Invokable(TutorialType type, int stageId)
    {
        int id = 0;
        switch (type)
        {
            case TutorialType.Prologue:
                id = stageId switch { PrologueStage1 => 1, PrologueStage2 => 2, _ => 0 };
                break;
            case TutorialType.InGame:
                if (Game.MetaTableManager.IngameTutorialCustomRepository.Invokable(stageId, out id) && Read(FiredIngameTutorialKey).Contains(id)) id = 0;
                break;
            case TutorialType.OutGame:
                Game.MetaTableManager.OutgameTutorialCustomRepository.Invokable(stageId, out id);
                break;
        }

        return (id != 0, id);
    }

    /// <summary>Whether the lesson that follows a stage is still to be given.</summary>
    /// <param name="isRepeating">Battles are repeated by themselves: nobody looks.</param>
    public bool IsDueInTown(int clearedStageId, bool isRepeating, out int id)
    {
        (bool isInvokable, id) = Invokable(TutorialType.OutGame, clearedStageId);
        if (!isInvokable || Game.MetaTableManager.OutgameTutorialRepository.Get(id) is not { } row) return false;
        return !(isRepeating && row.IsAutoSkip) && (row.IsRepeat || !Read(FiredOutgameTutorialKey).Contains(id)) && ReadTownLesson(row).Count > 0;
    }

    /// <summary>
    /// Chooses the lesson for a visit to town: that of the last stage, unless an older one had to wait. Then the newer one waits, so that each has
    /// its visit.
    /// </summary>
    /// <param name="areDoorsKnown">Whether it is known what the stage has opened. Until then all lessons wait that lead through a door.</param>
    /// <returns>0 for none.</returns>
    public int ChooseForTown(int clearedStageId, bool isRepeating, bool areDoorsKnown)
    {
        var waiting = Read(PutOffOutgameTutorialsKey);
        if (IsDueInTown(clearedStageId, isRepeating, out int due) && !waiting.Contains(due)) waiting.Add(due);
        int chosen = waiting.Find(CanGive);
        waiting.Remove(chosen);
        Write(PutOffOutgameTutorialsKey, waiting);
        return chosen;

        bool CanGive(int id) => Game.MetaTableManager.OutgameTutorialRepository.Get(id) is { } row && !(isRepeating && row.IsAutoSkip)
            && (areDoorsKnown || ReadTownLesson(row).All(static step => step.Function == eFunction.Story));
    }

    /// <summary>Gives a lesson, in place of one that goes on. One whose script is missing is none.</summary>
    public void Play(int id, TutorialType type)
    {
        Stop();

        // Battles in a row need nobody, and a lesson needs the player.
        Game.RepeatBattleService.Stop(RepeatStop.PlayerNeeded);
        var tables = Game.MetaTableManager;
        switch (type)
        {
            case TutorialType.Prologue:
                PlayInBattle("Prologue", $"tutorial_stage_{id:D3}", type, _ => Stop());
                break;
            case TutorialType.InGame:
                PlayInBattle("Ingame", tables.IngameTutorialRepository.Get(id)?.Path ?? "", type, name =>
                {
                    Add(FiredIngameTutorialKey, id);
                    EndInBattle(name);
                });
                break;
            case TutorialType.OutGame:
                if (tables.OutgameTutorialRepository.Get(id) is not { } row || ReadTownLesson(row) is not { Count: > 0 } steps) break;

                // Before the first step: whoever leaves in the middle is not taught again.
                Add(FiredOutgameTutorialKey, id);
                Begin<OutGameTutorialPlayer, OutGameTutorialData>(type, row.Path!, steps, EndInTown);
                break;
        }
    }

    private static IReadOnlyList<OutGameTutorialData> ReadTownLesson(OutgameTutorialData row) =>
        ResourceManager.LoadData<OutGameTutorialScript>("Tutorials/Outgame/" + row.Path)?.Datas ?? [];

    /// <summary>Until lessons could wait, only the last one was kept, as a number.</summary>
    private static List<int> Read(string key) => Preferences.GetInt(key) is not 0 and var last
        ? [last]
        : [.. Preferences.GetString(key).Split(',', StringSplitOptions.RemoveEmptyEntries).Select(static id => int.Parse(id, CultureInfo.InvariantCulture))];

    private static void Write(string key, List<int> ids)
    {
        Preferences.SetString(key, string.Join(',', ids));
        Preferences.Save();
    }

    private static void Add(string key, int id) => Write(key, [.. Read(key).Where(other => other != id), id]);

    private void PlayInBattle(string folder, string name, TutorialType type, Action<string> end)
    {
        if (ResourceManager.LoadData<InGameTutorialScript>($"Tutorials/{folder}/{name}") is not { Datas.Count: > 0 } script) return;
        Begin<InGameTutorialPlayer, InGameTutorialData>(type, name, script.Datas, end);
    }

    private void Begin<T, TStep>(TutorialType type, string name, IEnumerable<TStep> steps, Action<string> end)
        where T : TutorialPlayer<TStep>
        where TStep : class
    {
        if (Game.SceneController.GetCurScene()?.GetSceneView()?.GetTutorialView() is not { } view || view == null) return;
        Game.SceneController.SetDisableScroll();
        _runningType = type;
        var player = LayoutLibrary.Load(PlayerFolder + typeof(T).Name).Create<T>(view);
        _player = player;
        player.Play(name, steps, end);
    }

    private void EndInBattle(string name)
    {
        Stop();
        Game.PlatformService.AppEventTutorial(name);
    }

    /// <summary>What the town has held back comes now, unless the player has left it.</summary>
    private void EndInTown(string name)
    {
        EndInBattle(name);
        EndedInTown?.Invoke();
        if (Game.SceneController.GetCurScene() is LobbyScene lobby && lobby != null) lobby.PlayStoryAndOpenPopupsAfterOutgameTutorialEnd();
    }

    private void Stop()
    {
        if (_runningType == TutorialType.None) return;
        _runningType = TutorialType.None;
        Game.SceneController.SetRevertScroll();
        var player = _player;
        _player = null;
        if (player != null) player.GameObject.Destroy();
    }
}
