/*
 * Holds a block's counters as pairs of a current value and the value it started from: hit points,
 * cover hit points and three gimmick values. Init methods write both halves, Assign methods refill
 * the current half from the stored one, and Mod methods add a signed amount by way of the matching
 * Set method. Only the Set methods clamp at 0; Init stores its argument as it is, so callers must
 * pass 0 or more.
 */
namespace QvCore.Puzzle.Ingame;

/// <summary>Hit points, cover hit points and the three gimmick values. Current values never fall below 0.</summary>
public sealed partial class QV3MBlock
{
    public int CurrHp { get; private set; }

    public int MaxHp { get; private set; }

    /// <summary>Gimmick value 01: the turns that are left to a turn-counting gimmick.</summary>
    public int GimmickCurrTurn { get; private set; }

    public int GimmickMaxTurn { get; private set; }

    public int GimmickCurrValue02 { get; private set; }

    public int GimmickDataValue02 { get; private set; }

    public int GimmickCurrValue03 { get; private set; }

    public int GimmickDataValue03 { get; private set; }

    public int PropCurrHP { get; private set; }

    public int PropMaxHP { get; private set; }

    public int CurrRemainTurn => GimmickCurrTurn;

    /// <summary>
    /// The starting value of gimmick value 01 under the naming of values 02 and 03; snapshots read
    /// it by this name.
    /// </summary>
    public int GimmickDataValue01 => GimmickMaxTurn;

    internal void InitHPInfo(int maxHP) => CurrHp = MaxHp = maxHP;

    internal void ClearHPInfo() => InitHPInfo(0);

    /// <summary>
    /// There is a floor but no ceiling, so the result may exceed MaxHp. With CurrHp 3,
    /// ModCurrHP(-5) arrives here as -2 and stores 0.
    /// </summary>
    internal void SetCurrHP(int value) => CurrHp = Math.Max(0, value);

    internal void ModCurrHP(int mod) => SetCurrHP(CurrHp + mod);

    internal void InitPropHPInfo(int maxHP) => PropCurrHP = PropMaxHP = maxHP;

    internal void ClearPropHPInfo() => InitPropHPInfo(0);

    /// <summary>
    /// Drops the cover kind and its hit points together. Init of the block resets only the kind, so
    /// cover hit points need this call or ClearPropHPInfo.
    /// </summary>
    internal void ClearPropInfo()
    {
        _coveredType = BlockCoveredType.None;
        ClearPropHPInfo();
    }

    internal void SetPropCurrHP(int value) => PropCurrHP = Math.Max(0, value);

    internal void ModPropCurrHP(int mod) => SetPropCurrHP(PropCurrHP + mod);

    internal void InitGimmickValue(int value01, int value02, int value03)
    {
        InitGimmickTurnValue(value01);
        InitGimmickValue02(value02);
        GimmickCurrValue03 = GimmickDataValue03 = value03;
    }

    internal void InitGimmickTurnValue(int value) => GimmickCurrTurn = GimmickMaxTurn = value;

    internal void InitGimmickValue02(int value) => GimmickCurrValue02 = GimmickDataValue02 = value;

    /// <summary>
    /// Restarts the countdown without changing its length: after InitGimmickTurnValue(3) and two
    /// steps of -1 the current value is 1, and this call makes it 3 again.
    /// </summary>
    internal void AssignGimmickTurnValue() => GimmickCurrTurn = GimmickMaxTurn;

    internal void AssignGimmickValue02() => GimmickCurrValue02 = GimmickDataValue02;

    internal void AssignGimmickValue03() => GimmickCurrValue03 = GimmickDataValue03;

    internal void ClearGimmickInfo() => InitGimmickValue(0, 0, 0);

    internal void ClearDataTurnValueInfo() => InitGimmickTurnValue(0);

    internal void ClearDataValueInfo02() => InitGimmickValue02(0);

    internal void ClearDataValueInfo03() => GimmickCurrValue03 = GimmickDataValue03 = 0;

    internal void SetGimmickTurnValue(int value) => GimmickCurrTurn = Math.Max(0, value);

    internal void ModGimmickCurrValue01(int mod) => SetGimmickTurnValue(GimmickCurrTurn + mod);

    internal void SetGimmickCurrValue02(int value) => GimmickCurrValue02 = Math.Max(0, value);

    internal void ModGimmickCurrValue02(int mod) => SetGimmickCurrValue02(GimmickCurrValue02 + mod);

    internal void SetGimmickCurrValue03(int value) => GimmickCurrValue03 = Math.Max(0, value);

    internal void ModGimmickCurrValue03(int mod) => SetGimmickCurrValue03(GimmickCurrValue03 + mod);
}
