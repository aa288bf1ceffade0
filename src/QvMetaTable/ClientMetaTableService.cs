using QvMetaTable.Base;
using QvMetaTable.Repositories.Client;

namespace QvMetaTable;

/// <summary>The tables that only the client reads: where figures stand, stories, what is shown while loading.</summary>
public sealed class ClientMetaTableService(IMetaFileProvider metaFileProvider) : MetaTableSet(metaFileProvider)
{
    public UnitSpineViewRepository UnitSpineViewRepository { get; } = new();
    public HelperSpineRepository HelperSpineRepository { get; } = new();
    public NpcSpineViewRepository NpcSpineViewRepository { get; } = new();
    public UINpcSettingRepository UINpcSettingRepository { get; } = new();
    public GuildNPCReactionRepository GuildNPCReactionRepository { get; } = new();
    public FateSpinePositionRepository FateSpinePositionRepository { get; } = new();
    public LoadingSceneRepository LoadingSceneRepository { get; } = new();
    public StorySystemRepository StorySystemRepository { get; } = new();
    public TutorialStageRepository TutorialStageRepository { get; } = new();
    public EventPartMissionSubRepository EventPartMissionSubRepository { get; } = new();
    public AdventSpinePositionRepository AdventSpinePositionRepository { get; } = new();
    public UnitScriptGroupRepository UnitScriptGroupRepository { get; } = new();
    public StoryReplayRepository StoryReplayRepository { get; } = new();
    public FieldUnitStatRateRepository FieldUnitStatRateRepository { get; } = new();
    public SpecialDayRepository SpecialDayRepository { get; } = new();

    public override IReadOnlyList<IRepository> Repositories => field ??=
    [
        UnitSpineViewRepository,
        HelperSpineRepository,
        NpcSpineViewRepository,
        UINpcSettingRepository,
        GuildNPCReactionRepository,
        FateSpinePositionRepository,
        LoadingSceneRepository,
        StorySystemRepository,
        TutorialStageRepository,
        EventPartMissionSubRepository,
        AdventSpinePositionRepository,
        UnitScriptGroupRepository,
        StoryReplayRepository,
        FieldUnitStatRateRepository,
        SpecialDayRepository,
    ];
}
