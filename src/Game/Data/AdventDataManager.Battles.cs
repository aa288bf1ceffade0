/*
 * Holds what the server answered about the field and raid of each parade, and the choice for the
 * next battle. SetFieldData files an answer under the current lobby, and the getters look it up by
 * the current lobby's id, so switching parades switches their results. AttType decides whether
 * decks, stage name and background come from the raid or the field. The lock methods work on the
 * raid deck answer alone, and asking how long a lock lasts also removes it once it is over.
 */
using Game.Services;
using Game.Services.Texts;
using QvApiModels.Advent;
using AdventBossData = QvMetaTable.Tables.AdventBossData;
using AdventFieldData = QvMetaTable.Tables.AdventFieldData;

namespace Game.Data;

/// <content>The field and the raid of a parade, and the battle that the player prepares.</content>
public sealed partial class AdventDataManager
{
    /// <summary>
    /// Keyed by lobby id. A null value means that an answer came without a field, and the getter
    /// gives null for a missing key as well.
    /// </summary>
    private readonly Dictionary<int, AdventField?> _adventField = [];
    private readonly Dictionary<int, AdventBossRaid?> _adventBossRaid = [];

    public enum AttackType
    {
        None,
        Field,
        Raid,
    }

    public AdventFieldDeckResponse? FieldUsedDecksResponse { get; set; }

    public AdventRaidDeckResponse? RaidUsedDecksResponse { get; set; }

    public AdventDeck? CurrentDeck { get; set; }

    public int CurrentHelperId { get; set; }

    /// <summary>What the next battle attacks.</summary>
    public AttackType AttType { get; set; }

    /// <summary>The field of the next battle, or the boss's list.</summary>
    public int CurrentStageId { get; set; }

    /// <summary>
    /// One number, not one for each parade: storing the field of another parade overwrites it.
    /// </summary>
    public int CurrentFieldMobLevel { get; private set; }

    /// <summary>
    /// The boss comes from the raid of the current lobby, not from CurrentStageId, which only the
    /// field row uses.
    /// </summary>
    private AdventBossData? CurrentBossRow => GetCurrentAdventBossRaid() is { } raid ? Tables.AdventBossRepository.Get(raid.BossId) : null;

    private AdventFieldData? CurrentFieldRow => Tables.AdventFieldRepository.Get(CurrentStageId);

    public void SetFieldData(AdventFieldResponse response) => SetFieldData(response.Field, response.BossRaid);

    /// <summary>After an operation was chosen.</summary>
    public void SetFieldData(int selectOperationId, SelectOperationResponse response)
    {
        ChangeCurrent(lobby => lobby.SelectOperationId = selectOperationId);
        SetFieldData(response.Field, response.BossRaid);
    }

    public AdventField? GetCurrentAdventField() => _adventField.GetValueOrDefault(CurrentAdventLobbyId);

    public AdventBossRaid? GetCurrentAdventBossRaid() => _adventBossRaid.GetValueOrDefault(CurrentAdventLobbyId);

    /// <summary>
    /// Null means that there is no deck answer for this attack yet; without an attack type the list
    /// is empty instead.
    /// </summary>
    public List<Deck>? GetUserDecks() => AttType switch
    {
        AttackType.Raid => RaidUsedDecksResponse?.Decks,
        AttackType.Field => FieldUsedDecksResponse?.Decks,
        _ => [],
    };

    public string GetStageName() => LocalText.GetString(AttType switch
    {
        AttackType.Raid when CurrentBossRow is { } boss => Tables.MonsterRepository.Get(boss.MonsterId)?.StrName,
        AttackType.Field => CurrentFieldRow?.StrFieldName,
        _ => "",
    });

    /// <summary>
    /// A missing row or an empty column ends as "", so callers never get null.
    /// </summary>
    public string GetStageBgName() => AttType switch
    {
        AttackType.Raid => CurrentBossRow?.StageBg,
        AttackType.Field when CurrentFieldRow is { } field => Tables.AdventRepository.Get(field.AdventId)?.StageBg,
        _ => "",
    } ?? "";

    // A lock ends by itself. Whoever asks about one that is over removes it.
    public HeroLock? GetRaidLockedHero(long id) => RaidUsedDecksResponse?.HeroLocks?.Find(hero => hero.HeroSlotId == id);

    public HelperLock? GetRaidLockedHelper(int id) => RaidUsedDecksResponse?.HelperLocks?.Find(helper => helper.HelperId == id);

    /// <summary>What is left of a lock, in milliseconds.</summary>
    public long CheckRaidLockedEndTimeHero(long id) => TimeLeft(GetRaidLockedHero(id)?.ReleaseAt, () => RemoveRaidLockedHero(id));

    /// <inheritdoc cref="CheckRaidLockedEndTimeHero"/>
    public long CheckRaidLockedEndTimeHelper(int id) => TimeLeft(GetRaidLockedHelper(id)?.ReleaseAt, () => RemoveRaidLockedHelper(id));

    /// <summary>When a lock ends, in Unix milliseconds; 0 without one.</summary>
    public long RaidLockedEndTimeHero(long id) => IsRaidLockedHero(id) ? GetRaidLockedHero(id)!.ReleaseAt : 0;

    /// <inheritdoc cref="RaidLockedEndTimeHero"/>
    public long RaidLockedEndTimeHelper(int id) => IsRaidLockedHelper(id) ? GetRaidLockedHelper(id)!.ReleaseAt : 0;

    /// <summary>
    /// Ids below 1 stand for no hero and are not looked up. When this returns true the lock is
    /// still in the list, which is why RaidLockedEndTimeHero may read it without a null check.
    /// </summary>
    public bool IsRaidLockedHero(long id) => id >= 1 && CheckRaidLockedEndTimeHero(id) >= 1;

    public bool IsRaidLockedHelper(int id) => id >= 1 && CheckRaidLockedEndTimeHelper(id) >= 1;

    public void RemoveRaidLockedHero(long id) => RaidUsedDecksResponse?.HeroLocks?.RemoveAll(hero => hero.HeroSlotId == id);

    public void RemoveRaidLockedHelper(int id) => RaidUsedDecksResponse?.HelperLocks?.RemoveAll(helper => helper.HelperId == id);

    /// <summary>
    /// With a lock that ends at 10000, asking at 9400 gives 600 and keeps it. Asking at 10000 gives
    /// 0 and at 10250 gives -250, and both remove it. Callers must therefore treat anything below 1
    /// as free.
    /// </summary>
    private static long TimeLeft(long? releaseAt, Action remove)
    {
        if (releaseAt is not { } end) return 0;
        long left = end - Util.GetCurrentTimeStampMilliseconds();
        // This changes the lock list itself, so do not ask for the time left while looping over
        // that list with foreach.
        if (left < 1) remove();
        return left;
    }

    private void SetFieldData(AdventField? field, AdventBossRaid? bossRaid)
    {
        // Without a current parade the answer is dropped, and what was stored before stays.
        if (CurrentAdventLobby is not { } lobby) return;
        _adventField[lobby.Id] = field;
        _adventBossRaid[lobby.Id] = bossRaid;
        // Without a field the lookup uses id 0; if no row is found, the level is 1.
        CurrentFieldMobLevel = Tables.AdventOperationRepository.Get(field?.OperationId ?? 0)?.MobLv ?? 1;
    }
}
