using System.Numerics;
using Game.Shell;
using QvEngine;
using QvMetaTable.Defines;

namespace Game.Ui.Widgets;

/// <summary>Changes something in the languages that need it, because their letters are higher or their words longer.</summary>
public abstract class ValueByLanguage : Component
{
    public Vector2 Kor { get; set; }

    public Vector2 Eng { get; set; }

    public Vector2 Cht { get; set; }

    public Vector2 Jpn { get; set; }

    public Vector2 Chs { get; set; }

    /// <summary>What was changed already, also on the object that this one was copied from.</summary>
    public Vector2 Changed { get; set; }

    protected override void OnStarted()
    {
        var wanted = GameService.Instance.GetLocalizeType() switch
        {
            LocalizeType.KOR => Kor,
            LocalizeType.ENG => Eng,
            LocalizeType.CHT => Cht,
            LocalizeType.JPN => Jpn,
            LocalizeType.CHS => Chs,
        };
        Change(wanted - Changed);
        Changed = wanted;
    }

    private protected abstract void Change(Vector2 by);
}
