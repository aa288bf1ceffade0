using System.Numerics;
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Marks;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables.Client;

/// <summary>A figure of the stories, the tutorials and the lobby, and where it stands in each.</summary>
[CsvObject]
public sealed class NpcSpineViewData : IVerify
{
    public int Id { get; init; }

    /// <summary>Whose art is shown: that of an NPC, a hero or a helper.</summary>
    public NpcResourceType ResourceType { get; init; }

    /// <summary>Only a hero's art has a class, a kind and a costume.</summary>
    public ClassType ClassType { get; init; }

    /// <summary>Folder and file name of the figure. It must not hold a dot.</summary>
    [NamePart] public string? ResourceName { get; init; }
    public ResourceType IllustType { get; init; }
    public CostumeType CostumeType { get; init; }
    public bool StoryInverseHorizontal { get; init; }
    public float StoryPosX { get; init; }
    public float StoryPosY { get; init; }
    public float StoryScale { get; init; }
    public float TutorialScale { get; init; }
    [StringKey] public string? StrName { get; init; }
    [SpriteName] public string? IconName { get; init; }

    /// <summary>The figure in the small speech box.</summary>
    public bool MiniDialogueInverse { get; init; }
    public float MiniDialoguePosX { get; init; }
    public float MiniDialoguePosY { get; init; }
    public float MiniDialogueScale { get; init; }

    public Vector2 StoryPos => new(StoryPosX, StoryPosY);
    public Vector2 StoryLocalScale => new(StoryScale);
    public Vector2 TutorialLocalScale => new(TutorialScale);
    public Vector2 MiniDialoguePos => new(MiniDialoguePosX, MiniDialoguePosY);
    public Vector2 MiniDialogueLocalScale => new(MiniDialogueScale);

    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        if (ResourceName != null)
            findings.Require(!ResourceName.Contains('.'), $"NpcSpineViewData ResourceName cannot contains '.' : {ResourceName}");
        return findings.Result;
    }
}
