using QvMetaTable.Defines;

namespace Game.Ui.Rows;

/// <summary>The ground on which an advent is fought, by its season.</summary>
public sealed class AdventFieldBgTemplateSource : ListItemTemplateSource<AdventType>;
