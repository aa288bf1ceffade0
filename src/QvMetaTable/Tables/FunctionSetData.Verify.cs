/*
 * Checks that the ids in Function1 to Function8 are known, going through them in slot order and
 * reporting at most one.
 */
using QvMetaTable.Interface;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <content>The check of a function set. It ends with the first unknown function.</content>
public sealed partial class FunctionSetData : IVerify
{
    public (bool Success, string Report) Verify(MetaTableService service)
    {
        var findings = new Findings();
        foreach (string? function in new[] { Function1, Function2, Function3, Function4, Function5, Function6, Function7, Function8 })
        {
            // With Function1 empty and Function2 unknown, the report names the id in Function2 and
            // slots 3 to 8 are not looked at.
            if (!findings.Require(CheckFunction(function, service), $"FunctionSetData {function}이 존재하지 않습니다."))
                break;
        }

        return findings.Result;
    }

    /// <summary>
    /// An empty slot passes; otherwise a row in either table will do.
    /// </summary>
    private static bool CheckFunction(string? id, MetaTableService service) =>
        string.IsNullOrEmpty(id)
        || service.SkillFunctionRepository.Get(id) != null
        || service.StatusEffectFunctionRepository.Get(id) != null;
}
