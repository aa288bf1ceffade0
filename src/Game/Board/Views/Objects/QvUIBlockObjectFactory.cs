/*
 * Turns a block object type into the path of its layout and creates an instance from it. NameOf
 * picks the last part of the path, and Create reports a type that has none.
 */
using Game.Services.Assets;
using QvEngine;

namespace Game.Board.Views.Objects;

/// <summary>Makes block objects from their layouts.</summary>
public static class QvUIBlockObjectFactory
{
    private const string Folder = "Prefab/UI/Ingame/Block/UIBlock_";

    public static QvUIBlockObject? Create(QvUIBlockObjectType objectType, GameObject? parent = null)
    {
        // A type without a name is logged and gives null, so callers must be ready for that.
        if (NameOf(objectType) is { } name) return QvTemplateUtil.GetTemplateInstanceComponent<QvUIBlockObject>(Folder + name, parent);
        Log.Error($"잘못된 Type입니다. [ Type : {objectType} ]");
        return null;
    }

    /// <summary>
    /// Names that differ from the enum come first; the rest use the member's own name, so renaming
    /// a member also changes the path that is loaded. BlockStart and BlockEnd themselves lie
    /// outside the range.
    /// </summary>
    private static string? NameOf(QvUIBlockObjectType objectType) => objectType switch
    {
        QvUIBlockObjectType.Normal => "Normal",
        QvUIBlockObjectType.Special_Cannon => "Cannon",
        QvUIBlockObjectType.Special_Gatling => "Gatling",
        QvUIBlockObjectType.Special_EnhancedGatling => "EnhancedGatling",
        QvUIBlockObjectType.Special_OldCannon => "OldCannon",
        QvUIBlockObjectType.Special_SnowGatling => "SnowGatling",
        QvUIBlockObjectType.HPBasedSpriteBlock => "HPBased",
        QvUIBlockObjectType.Poison => "Poision",
        QvUIBlockObjectType.DevilArrow => "Arrow",
        > QvUIBlockObjectType.BlockStart and < QvUIBlockObjectType.BlockEnd => objectType.ToString(),
        _ => QvPuzzleUIUtils.IsCoveredType(objectType) ? objectType.ToString() : null,
    };
}
